namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Puts cards of the grave anywhere into the deck, but not on top.</summary>
public sealed class StrikeCommandShuffleCardsFromGrave(bool isPlayer, bool isTargetSelf, int num)
    : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    /// <summary>The place in the deck that each card took.</summary>
    public List<int> MoveListOrder { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        foreach (var card in dataCenter.Random.PopSome(Role.cardGraves.FindAll(card => card != CardBelongTo), num, isUseSeed: true))
        {
            Role.DeleteGraveCard(card);
            MoveList.Add(card);
            MoveListOrder.Add(Role.AddDeckCard(card, isRandomPos: true));
        }
    }
}
