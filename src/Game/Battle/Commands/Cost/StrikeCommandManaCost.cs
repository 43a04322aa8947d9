namespace Dusmere.Game;

/// <summary>Pays mana, temporary mana first; a positive value gives mana back.</summary>
public sealed class StrikeCommandManaCost(bool isPlayer, bool isTargetSelf, int modifyValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>Below 0: a payment. Effects of the same round may change it.</summary>
    public int modifyValue { get; set; } = modifyValue;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (modifyValue < 0)
        {
            target.ReduceMpAll(-modifyValue);
        }
        else
        {
            target.Mp += modifyValue;
        }
    }

    public override string ToString() => $"{base.ToString()} value:{modifyValue}";

    internal override void MeasureIn(CardSimulateResult result) => result.mpCost -= isTargetSelf ? modifyValue : 0;
}
