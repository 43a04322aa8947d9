namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A card beside its next form: on the badger's anvil, or for nothing on the desk.</summary>
[TemplatePath("PopWindow/UISmelter")]
public sealed class UISmelter : DeckPickWindow<UpgradePickPrompt>
{
    public CardItem NextLevelCard { get; set; } = null!;

    /// <summary>The next form with the arrow to it.</summary>
    public AlphaGroup Preview { get; set; } = null!;

    public Sprite Smithy { get; set; } = null!;

    /// <summary>Where the card goes to be upgraded, seen from its own place.</summary>
    public Vector2 MoveTo { get; set; }

    protected override bool IsGift => Prompt is not AnvilPrompt;

    protected override void Show()
    {
        if (Prompt is AnvilPrompt anvil)
        {
            Picker.EnterHouse(Smithy, anvil.TalkKey);
        }

        Picker.Show(Text(Prompt.TitleKey ?? "selectUpGradeCard"), DeckList.ByType(Prompt.Cards), FreshCardUpgrade);
        Preview.Object.SetActive(Picker.Detail.ActiveSelf);
    }

    protected override void ActOut(Action then)
    {
        Preview.FadeTo(0, 0.2f);
        Picker.BtnPick.Object.SetActive(false);
        Picker.NowCard.Upgrade(NextLevelCard._thiscardID, MoveTo, then);
    }

    private void FreshCardUpgrade(NewCard card)
    {
        NextLevelCard.ShowWithLight(card.nextLvCard);
        ShowButton(card.id, IsGift ? "UIUpGrade" : "UpGrade");
    }
}
