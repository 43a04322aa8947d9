namespace Dusmere.Game;

/// <summary>The share of the player's grave that returns to the deck each turn.</summary>
public sealed class StrikeCommandSetShufflePect(bool isPlayer, bool isTargetSelf, float pect)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (IsTargetPlayer)
        {
            dataCenter.BattleDataPlayer.ShufflePectRoundStart = pect;
        }
    }
}
