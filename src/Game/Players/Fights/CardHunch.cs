namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>A card at a glance, for the choices in the middle of another card, where nothing can be rehearsed.</summary>
internal static class CardHunch
{
    /// <summary>A curse or other ballast: it only takes up room.</summary>
    public static bool IsDead(NewCard row) => row.cardType == (int)CardType.Curse || row.Intentions is null or StringExtend.EmptyCell;

    /// <summary>The best cards, or the worst when they are to be lost.</summary>
    public static List<BattleData_Card> Choose(StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count)
    {
        bool isGivingUp = IsLoss(choice) && offered[0].Role.isPlayer;
        if (count > offered.Count && isGivingUp)
        {
            // Any number: all that can't be played in this turn anyway.
            count = int.Max(1, offered.Count - choice.Role.Action);
        }

        return [.. offered.OrderBy(card => isGivingUp ? Worth(card) : -Worth(card)).ThenBy(card => card.id).Take(count)];
    }

    private static bool IsLoss(StrikeCommandSelectCardBreakFlow choice) => choice
        is StrikeCommandDiscardHandCards or StrikeCommandDiscardFromDeck or StrikeCommandRemoveCard or StrikeCommandRemoveCardFromGrave
        or StrikeCommandRemoveHandCardByElement or StrikeCommandReplaceHandCardByType or StrikeCommandFreezeCardBySelect
        or StrikeCommandForbidCardBySelect or StrikeCommandSelectHandCardToEnemy or StrikeCommandSearchCardFromHandToDeck
        or StrikeCommandAddBuffBySelectCard;

    private static float Worth(BattleData_Card card) => IsDead(card.config) ? -10
        : card.config.CardLevel + (card.config.preLvCard > 0 ? 1 : 0) - (card.IsFrozen || card.IsForbid ? 2 : 0) - (card.IsShortOfAction ? 0.5f : 0);
}
