/*
 * Shows a card, its price and what the hero has to pay with, and hands both answers straight to
 * the prompt. Make and GiveUp check nothing here, so the prompt must refuse what is not allowed.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The soul of a beaten monster, and its price.</summary>
[TemplatePath("PopWindow/UISoulCard")]
public sealed class UISoulCard : PromptWindow<SoulCardPrompt>
{
    public CardItem Card { get; set; } = null!;

    public ActionButton BtnMake { get; set; } = null!;

    public LocalizedText NowPsionicNumText { get; set; } = null!;

    public void Make() => Prompt.Make();

    public void GiveUp() => Prompt.Skip();

    protected override void Show()
    {
        Card.ShowCard(Prompt.Card);
        Card.ExtraDescSetActive(true);
        BtnMake.Show(RunAsking.Text("UIBtnMakeSoulCard", Prompt.Price.ToPsionicStr()), Prompt.CanMake);
        NowPsionicNumText.SetTextByKey("UISoulPurse", PlayerData.Instance.Hero.psionicNum.ToPsionicStr());
    }
}
