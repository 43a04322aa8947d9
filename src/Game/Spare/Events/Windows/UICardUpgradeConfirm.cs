/*
 * Shows a card next to the one its nextLvCard names, and runs the opener's action on Confirm. The
 * opener must call ShowCards, which sets both cards and the action.
 */
namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

/// <summary>A card beside its next form, and the question whether that is wanted.</summary>
[TemplatePath("PopWindow/UICardUpgradeConfirm")]
public sealed class UICardUpgradeConfirm : PopupWindow
{
    private Action? onConfirm;

    public UICardUpgradeConfirm() => isOpaque = false;

    public CardItem OldCard { get; set; } = null!;

    public CardItem NewCard { get; set; } = null!;

    public void ShowCards(NewCard card, Action? confirmed)
    {
        onConfirm = confirmed;
        OldCard.ShowWithLight(card.id);
        NewCard.ShowWithLight(card.nextLvCard);
    }

    public void Confirm()
    {
        // Closes before the action runs, so that what the action starts does not find this window
        // open.
        Close();
        onConfirm?.Invoke();
    }
}
