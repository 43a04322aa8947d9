namespace Dusmere.Game;

/// <summary>
/// The target's next card acts once more; with the mark 1 it then leaves the battle, with 0 it stays, even if it would burn,
/// and with 2 it does as always.
/// </summary>
public sealed class StrikeCommandSetNextCardTwice(bool isPlayer, bool isTargetSelf, int num, int isExile)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>Shown only: each command makes one card act twice.</summary>
    public int Num { get; } = num;

    public int IsExile { get; } = isExile;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).AddTwiceCard(IsExile);
}
