namespace Dusmere.Game;

/// <summary>The player's skills can be used again.</summary>
[BattleFunction("AdmitUseSkill", "")]
public sealed class FunctionLogicAdmitUseSkill : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandExcuteSkillCanUse(isPlayer, isTargetSelf, canUse: true));
}
