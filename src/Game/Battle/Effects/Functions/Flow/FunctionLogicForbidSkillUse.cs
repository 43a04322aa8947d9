namespace Dusmere.Game;

/// <summary>The player's skills can't be used until "AdmitUseSkill".</summary>
[BattleFunction("CantUseSkill", "")]
public sealed class FunctionLogicForbidSkillUse : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandExcuteSkillCanUse(isPlayer, isTargetSelf, canUse: false));
}
