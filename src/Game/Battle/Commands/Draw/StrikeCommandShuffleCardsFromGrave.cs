namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Puts cards of the grave anywhere into the deck, but not on top.</summary>
public sealed class StrikeCommandShuffleCardsFromGrave(bool isPlayer, bool isTargetSelf, int num) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    /// <summary>The place in the deck that each card took.</summary>
    public List<int> MoveListOrder { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        var target = TargetRole(dataCenter);
        foreach (var card in dataCenter.Random.PopSome(target.cardGraves.FindAll(card => card != CardBelongTo), num, isUseSeed: true))
        {
            target.DeleteGraveCard(card);
            MoveList.Add(card);
            MoveListOrder.Add(target.AddDeckCard(card, isRandomPos: true));
        }
    }
}
