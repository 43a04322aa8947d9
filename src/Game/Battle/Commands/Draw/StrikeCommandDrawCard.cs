namespace Dusmere.Game;

/// <summary>The target draws. Only the monster's deck is refilled from its grave on the way.</summary>
public sealed class StrikeCommandDrawCard(bool isPlayer, bool isTargetSelf, int cardNum) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int CardNum { get; } = cardNum;

    public override void DealData(BattleDataCenter dataCenter) => dataCenter.Controllers.GetRoleAI(IsTargetPlayer).ExecuteDrawCard(
        CardNum, isRecycling: false, isGraveFirst: false, isShufflingDeck: false, isRefilling: !IsTargetPlayer, ExcuteAddOtherCmd);

    public override string ToString() => $"{base.ToString()}: {CardNum}";
}
