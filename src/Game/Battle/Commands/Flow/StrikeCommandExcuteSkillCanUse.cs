namespace Dusmere.Game;

/// <summary>Locks or frees the hero's skills and potions, whichever side acts.</summary>
public sealed class StrikeCommandExcuteSkillCanUse(bool isPlayer, bool isTargetSelf, bool canUse)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public bool SkillCanUse { get; } = canUse;

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter) => dataCenter.Skills.IsForbidden = !SkillCanUse;
}
