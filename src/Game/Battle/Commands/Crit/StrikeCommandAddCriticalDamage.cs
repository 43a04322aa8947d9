namespace Dusmere.Game;

public sealed class StrikeCommandAddCriticalDamage(bool isPlayer, bool isTargetSelf, float addValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _addValue { get; } = addValue;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.criticalDamage += _addValue;
}
