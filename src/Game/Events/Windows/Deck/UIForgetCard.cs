/*
 * Shows the cards that a RemovePickPrompt offers and acts out the loss of the chosen one. The kind
 * of prompt decides the backdrop, the button's text and whether leaving asks first. On a pick the
 * base class calls ActOut, and the prompt gets the card only when the callback runs.
 */
namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A card leaves the deck: torn up, sold, or swapped for another.</summary>
[TemplatePath("PopWindow/UIForget")]
public sealed class UIForgetCard : DeckPickWindow<RemovePickPrompt>
{
    public Sprite Cloister { get; set; } = null!;

    // The houses are still there when one comes back.
    protected override bool IsGift => Prompt is not MonasterySalePrompt && Prompt.Price is null;

    protected override void Show()
    {
        if (Prompt is MonasterySalePrompt)
        {
            Picker.EnterHouse(Cloister, KeeperTalk.AnyOf(ConfigureManager.Instance.defaultConfig.MonasteryNPC));
        }

        Picker.Show(Text(Prompt.TitleKey ?? "selectCardDelete"), DeckList.PrayersFirst(Prompt.Cards), ExcuteDeleteButton);
    }

    protected override void ActOut(Action then)
    {
        // A swap has only a sound and hands over at once; otherwise the callback goes to the
        // card's deletion.
        if (Prompt is ExchangePickPrompt)
        {
            AudioManager.Shot("DeleteCard");
            then();
            return;
        }

        Picker.BtnPick.Object.SetActive(false);
        Picker.NowCard.Delete(Vector2.Zero, needDomoveAndDoscale: false, then);
    }

    private void ExcuteDeleteButton(NewCard card)
    {
        if (Prompt.DeleteDiscount is { } share)
        {
            // The cast drops the fraction: a share of 0.5 on a cost of 75 shows 37.
            Picker.BtnPick.Show($"{Text("UISell")} +{((int)(share * card.cost)).ToCoinStr()}");
        }
        else
        {
            ShowButton(card.id, Prompt is ExchangePickPrompt ? "UIChange" : "UpLvAward10");
        }
    }
}
