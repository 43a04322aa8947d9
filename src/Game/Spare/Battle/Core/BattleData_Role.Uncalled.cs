/*
 * Offers bulk operations on a role's card piles and costs, mostly thin calls to shared helpers
 * such as Replace and SetCosts.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
using System.Text;

public sealed partial class BattleData_Role
{
    public string ForbidCardTypesDesc
    {
        get
        {
            var text = new StringBuilder();
            foreach (int type in forbidCardTypes)
            {
                // The separator leads each entry, so types 1 and 3 give ";1;3".
                text.Append(CultureInfo.InvariantCulture, $";{type}");
            }

            return text.ToString();
        }
    }

    public void OppoHandToDeck(BattleData_Card card)
    {
        // Only a card that really left the opponent's hand joins this deck, and the loss is
        // announced after the move.
        if (oppositeRole.RemoveHandCard(card))
        {
            cardDecks.Add(card);
            oppositeRole.RaiseMissHandCard(card);
        }
    }

    public void SetGraveCard(IReadOnlyCollection<BattleData_Card> cards) => Replace(cardGraves, cards);

    public void SetDesertCard(IReadOnlyCollection<BattleData_Card> cards) => Replace(cardDeserts, cards);

    /// <summary>
    /// A new list, but it holds the same card objects.
    /// </summary>
    public List<BattleData_Card> GetDesertCopy() => [.. cardDeserts];

    public void SetAllCardCostById(int cardId, int changeNum) => SetCosts(changeNum, card => card.config.id == cardId);

    public List<BattleData_Card> AllGraveToDeckTop() => PutOnDeck(ShuffleRandom(cardGraves, 1), isTop: true);
}
