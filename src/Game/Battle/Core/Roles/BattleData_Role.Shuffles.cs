namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The orders in which decks are laid and graves return.</summary>
public sealed partial class BattleData_Role
{
    /// <summary>Any order for the hero; the monster's card kinds take turns.</summary>
    public void ShuffleInitDeck() => SetDeckCard(isPlayer ? ShuffleRandom(GetDeckCardCopy(), 1) : ShufflePseudo(GetDeckCardCopy()));

    public void InvertDeck() => cardDecks.Reverse();

    public void ShuffleDeck()
    {
        for (int i = cardDecks.Count - 1; i >= 0; i--)
        {
            int j = dataCenter.Random.Range(0, i + 1);
            (cardDecks[i], cardDecks[j]) = (cardDecks[j], cardDecks[i]);
        }

        Debug.Log("#洗牌#怪物3回合洗牌");
    }

    /// <summary>The whole grave in any order, under the deck.</summary>
    public List<BattleData_Card> AllGraveToDeckBottom() => AllGraveToDeckBottomPect(1);

    public List<BattleData_Card> AllGraveToDeckPseudoBottom() => PutOnDeck(ShufflePseudo(cardGraves), isTop: false);

    public List<BattleData_Card> AllGraveToDeckPseudoTop() => PutOnDeck(ShufflePseudo(cardGraves), isTop: true);

    /// <summary>A share of the grave, at least one card, in any order under the deck.</summary>
    public List<BattleData_Card> AllGraveToDeckBottomPect(float pect) => PutOnDeck(ShuffleRandom(cardGraves, pect), isTop: false);

    // Takes the cards that it gives out of the list.
    private List<BattleData_Card> ShuffleRandom(List<BattleData_Card> cardList, float pect)
    {
        if (cardList.Count == 0)
        {
            return [];
        }

        int count = int.Clamp((int)(float.Clamp(pect, 0, 1) * cardList.Count), 1, cardList.Count);
        var shuffled = new List<BattleData_Card>(count);
        while (shuffled.Count < count)
        {
            shuffled.Add(dataCenter.Random.Pop(cardList)!);
        }

        return shuffled;
    }

    // Kinds of cards take turns as long as several are left. Empties the list.
    private List<BattleData_Card> ShufflePseudo(List<BattleData_Card> cardList)
    {
        var kinds = new List<Queue<BattleData_Card>>();
        int count = cardList.Count;
        while (cardList.Count > 0)
        {
            var card = dataCenter.Random.Pop(cardList)!;
            var kind = kinds.Find(queue => queue.Peek().config.drawCardType == card.config.drawCardType);
            if (kind is null)
            {
                kinds.Add(kind = []);
            }

            kind.Enqueue(card);
        }

        var shuffled = new List<BattleData_Card>(count);
        for (int turn = 0; kinds.Count > 0;)
        {
            turn = turn < kinds.Count ? turn : 0;
            shuffled.Add(kinds[turn].Dequeue());
            if (kinds[turn].Count == 0)
            {
                kinds.RemoveAt(turn);
            }
            else
            {
                turn++;
            }
        }

        return shuffled;
    }

    private List<BattleData_Card> PutOnDeck(List<BattleData_Card> cards, bool isTop)
    {
        cardDecks.InsertRange(isTop ? cardDecks.Count : 0, cards);
        return cards;
    }
}
