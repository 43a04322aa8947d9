namespace Dusmere.Game;

[BattleFunction("CantUseSkill")]
public sealed class FunctionLogicForbidSkillUse : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandExcuteSkillCanUse(isPlayer, isTargetSelf, canUse: false));
}
