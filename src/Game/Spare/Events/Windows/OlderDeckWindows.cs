namespace Dusmere.Game;

using System;
using System.Numerics;

/// <summary>A card of the deck on a plain sheet, torn up when it is picked.</summary>
public abstract class OlderRemovalWindow : DeckPickWindow<RemovePickPrompt>
{
    protected override void ActOut(Action then) => Picker.NowCard.Delete(Vector2.Zero, needDomoveAndDoscale: false, then);
}

[OlderTwin]
[TemplatePath("PopWindow/UISellCard")]
public sealed class UISellCard : OlderRemovalWindow
{
    protected override bool IsGift => false;

    protected override void Show() => Picker.Show(
        Text("UISelectCardToSell"),
        DeckList.Rows(Prompt.Cards),
        card => Picker.BtnPick.Show($"{Text("UISell")} +{((int)((Prompt.DeleteDiscount ?? 0) * card.cost)).ToCoinStr()}"));
}

[OlderTwin]
[TemplatePath("PopWindow/UIForgetFree")]
public sealed class UIForgetCardFree : OlderRemovalWindow
{
    /// <summary>It is no reward, so leaving asks nothing.</summary>
    public bool isNotAward { get; set; }

    protected override bool IsGift => !isNotAward;

    protected override void Show() =>
        Picker.Show(Text("selectCardDelete"), DeckList.Rows(Prompt.Cards), card => ShowButton(card.id, "UpLvAward10"));
}

/// <summary>The card turns into its next form without showing it beforehand.</summary>
[OlderTwin]
[TemplatePath("PopWindow/UIUpgradeCard")]
public sealed class UIUpgradeCardFree : DeckPickWindow<UpgradePickPrompt>
{
    /// <summary>It is no reward, so leaving asks nothing.</summary>
    public bool isNotAward { get; set; }

    protected override bool IsGift => !isNotAward;

    protected override void Show() =>
        Picker.Show(Text("selectUpGradeCard"), DeckList.Rows(Prompt.Cards), card => ShowButton(card.id, "UIUpGrade"));

    protected override void ActOut(Action then) => Picker.NowCard.Upgrade(Picker.NowCard._card!.nextLvCard, Vector2.Zero, then);
}
