/*
 * Adds a signed number of psionic points to the target's heroData and is skipped in previews.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's psionic points.</summary>
public sealed class StrikeCommandAddPsionic(bool isPlayer, bool isTargetSelf, int addNum) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int addNum { get; } = addNum;

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        // Never below zero: 2 points and -3 give 0.
        hero.psionicNum = int.Max(0, hero.psionicNum + addNum);
    }
}
