namespace Dusmere.Game;

public sealed class StrikeCommandManaPointTemporaryChange(bool isPlayer, bool isTargetSelf, int apModifyValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int apModifyValue { get; } = apModifyValue;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).Mpt += apModifyValue;
}
