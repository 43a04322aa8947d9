namespace Dusmere.Game;

/// <summary>Changes the target's gold; only the monster can run into debt.</summary>
public sealed class StrikeCommandAddGold(bool isPlayer, bool isTargetSelf, int deltaGold) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int deltaGold { get; } = deltaGold;

    /// <summary>The player's gold afterwards.</summary>
    public int CoinResult { get; private set; }

    /// <summary>What the player has really paid: his purse may have held less.</summary>
    public int Paid { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (target.isPlayer)
        {
            int before = target.heroData.coin;
            CoinResult = target.heroData.coin = int.Max(0, before + deltaGold);
            Paid = int.Max(0, before - CoinResult);
        }
        else
        {
            target.heroData.coin += deltaGold;
        }
    }
}
