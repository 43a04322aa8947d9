/*
 * Offers two deals at the monastery, selling a card and resting to regain life, and passes both to
 * the prompt. Show writes the text and the two buttons from the prompt's present state, then
 * raises the guide's event.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The monastery's door: sell a card, or rest.</summary>
[TemplatePath("PopWindow/UICollectorPanel")]
public sealed class UICollectorPanel : HouseWindow<MonasteryPrompt>
{
    public ActionButton BtnForgetCard { get; set; } = null!;

    public ActionButton BtnAddBonus { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    public void OpenSellCardPanel() => Prompt.SellCard();

    public void RecoverHp() => Prompt.RecoverHp();

    protected override void Show()
    {
        DescText.Text = CardText.Current.Emphasize(Text("Monastery_desc", MonasteryPrompt.RecoverHpvalue));
        // With a refusal the button turns pale but can still be pressed, and RecoverHp passes the
        // press on.
        BtnAddBonus.Show(
            $"{Text("house_rest")} {QellExternsion.GetIcon("Hp")}+{MonasteryPrompt.RecoverHpvalue}", MonasteryPrompt.RestRefusal is null);
        BtnForgetCard.Show(Text("UISelectCardToSell"));
        // Where no cards are bought the button is hidden altogether, not just made pale.
        BtnForgetCard.Object.SetActive(Prompt.BuysCards);
        EventCenter.instance.Raise(new Guide.GuideEventShowHealthPool());
    }
}
