namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>
/// Makes the choices in the middle of a card: the best cards at a glance, or the worst when they are to be lost. A plan may
/// have found something better, and says so by a <see cref="Preference"/>.
/// </summary>
internal sealed class CardPicker
{
    private const int MostAlternatives = 4;

    private Preference preferred;

    /// <summary>What else could have been chosen during the last move.</summary>
    public List<Preference> Alternatives { get; } = [];

    /// <summary>A curse or other ballast: it only takes up room.</summary>
    public static bool IsDead(NewCard row) => row.cardType == (int)CardType.Curse || row.Intentions is null or StringExtend.EmptyCell;

    public void StartMove(Preference preference)
    {
        preferred = preference;
        Alternatives.Clear();
    }

    public IReadOnlyCollection<BattleData_Card> Choose(
        StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count)
    {
        bool isGivingUp = IsLoss(choice) && offered[0].Role.isPlayer;
        var ranked = offered.OrderBy(card => card.config.id != preferred.Card)
            .ThenBy(card => choice is StrikeCommandDiscardCardForBuffs trade && !trade.PaysFor(card))
            .ThenBy(card => isGivingUp ? Worth(card) : -Worth(card)).ThenBy(card => card.id).ToList();
        if (count > offered.Count)
        {
            // Any number: usually all that can't be played in this turn anyway.
            count = preferred.Count > 0 ? preferred.Count : isGivingUp ? int.Max(1, offered.Count - choice.Role.Action) : offered.Count;
            Alternatives.AddRange([new(Count: 1), new(Count: offered.Count)]);
        }
        else
        {
            Alternatives.AddRange(ranked.Skip(count).Select(card => new Preference(card.config.id)).Distinct().Take(MostAlternatives));
        }

        return ranked[..int.Min(count, ranked.Count)];
    }

    private static bool IsLoss(StrikeCommandSelectCardBreakFlow choice) => choice
        is StrikeCommandDiscardHandCards or StrikeCommandDiscardFromDeck or StrikeCommandRemoveCard or StrikeCommandRemoveCardFromGrave
        or StrikeCommandRemoveHandCardByElement or StrikeCommandReplaceHandCardByType or StrikeCommandFreezeCardBySelect
        or StrikeCommandForbidCardBySelect or StrikeCommandSelectHandCardToEnemy or StrikeCommandSearchCardFromHandToDeck
        or StrikeCommandAddBuffBySelectCard;

    private static float Worth(BattleData_Card card) => IsDead(card.config) ? -10
        : card.config.CardLevel + (card.config.preLvCard > 0 ? 1 : 0)
            - (card.IsFrozen || card.IsForbid ? 2 : 0) - (card.IsShortOfAction ? 0.5f : 0);
}
