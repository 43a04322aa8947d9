namespace Dusmere.Game;

/// <summary>Changes the action points that the target regains each turn.</summary>
public sealed class StrikeCommandAddMaxAction(bool isPlayer, bool isTargetSelf, int addValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int _addValue { get; } = addValue;

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.action += _addValue;
}
