namespace Dusmere.Game;

/// <summary>Changes the target's gold; only the monster can run into debt.</summary>
public sealed class StrikeCommandAddGold(bool isPlayer, bool isTargetSelf, int deltaGold) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int deltaGold { get; } = deltaGold;

    /// <summary>The player's gold afterwards.</summary>
    public int CoinResult { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (target.isPlayer)
        {
            CoinResult = target.heroData.coin = int.Max(0, target.heroData.coin + deltaGold);
        }
        else
        {
            target.heroData.coin += deltaGold;
        }
    }
}
