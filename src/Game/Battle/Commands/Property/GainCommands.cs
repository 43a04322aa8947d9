/*
 * Commands that add a signed amount to the action points per turn, gold, victory experience or
 * psionic points. They write to the target's heroData, except for experience, which goes to the
 * battle's Result. Experience, psionic points and the player's gold stop at zero.
 */
namespace Dusmere.Game;

/// <summary>Changes the action points that the target regains each turn.</summary>
public sealed class StrikeCommandAddMaxAction(bool isPlayer, bool isTargetSelf, int addValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int _addValue { get; } = addValue;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.action += _addValue;
}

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
            // With 30 gold and a deltaGold of -50, both the purse and CoinResult end at 0.
            CoinResult = target.heroData.coin = int.Max(0, target.heroData.coin + deltaGold);
        }
        else
        {
            // No floor here: 10 gold and -30 give -20. CoinResult stays 0.
            target.heroData.coin += deltaGold;
        }
    }
}

/// <summary>Changes the experience that the player gets for a victory.</summary>
public sealed class StrikeCommandAddExp(BattleData_Role role, int addValue) : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public int _addValue { get; } = addValue;

    public override void DealData(BattleDataCenter dataCenter)
    {
        // The base gets role.isPlayer, so a command made for the monster changes nothing.
        if (isPlayer)
        {
            dataCenter.Result.rewardExpNum = int.Max(0, dataCenter.Result.rewardExpNum + _addValue);
        }
    }
}

public sealed class StrikeCommandAddPsionic(bool isPlayer, bool isTargetSelf, int addNum) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int addNum { get; } = addNum;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        // A loss greater than the stock ends at 0: 2 points and -3 give 0, not -1.
        hero.psionicNum = int.Max(0, hero.psionicNum + addNum);
    }
}
