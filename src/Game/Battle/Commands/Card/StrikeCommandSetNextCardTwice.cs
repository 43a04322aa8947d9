namespace Dusmere.Game;

/// <summary>The target's next card acts once more.</summary>
public sealed class StrikeCommandSetNextCardTwice(bool isPlayer, bool isTargetSelf, int num, AfterTwice isExile)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>Shown only: each command makes one card act twice.</summary>
    public int Num { get; } = num;

    public AfterTwice IsExile { get; } = isExile;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).AddTwiceCard(IsExile);
}
