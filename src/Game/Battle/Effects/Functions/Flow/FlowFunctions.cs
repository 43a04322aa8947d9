namespace Dusmere.Game;

/// <summary>The fight ends; the hero keeps what is left of him.</summary>
[BattleFunction("Escape")]
public sealed class FunctionLogicEscape : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandEscape(isPlayer, isTargetSelf));
}

/// <summary>Takes all HP of the target.</summary>
[BattleFunction("Suicide")]
public sealed class FunctionLogicSuicide : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandSuicide(isPlayer, isTargetSelf));
}

[BattleFunction("ExtraTurn")]
public sealed class FunctionLogicExtraTurn : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandExtraRound(isPlayer, isTargetSelf));
}

/// <summary>The player's skills can be used again.</summary>
[BattleFunction("AdmitUseSkill")]
public sealed class FunctionLogicAdmitUseSkill : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandExcuteSkillCanUse(isPlayer, isTargetSelf, canUse: true));
}

[BattleFunction("CantUseSkill")]
public sealed class FunctionLogicForbidSkillUse : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandExcuteSkillCanUse(isPlayer, isTargetSelf, canUse: false));
}

/// <summary>The acting role may play nothing but attacks, and no skills.</summary>
[BattleFunction("ForbidCardAndSkill")]
public sealed class FunctionLogicForbidCardAndSkill : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandChangeCardAndSkillState(isPlayer, isTargetSelf, isForbid: true));
}

[BattleFunction("PermitCardAndSkill")]
public sealed class FunctionLogicPermitCardAndSkill : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandChangeCardAndSkillState(isPlayer, isTargetSelf, isForbid: false));
}

/// <summary>Only something to see: the ball of elements is hidden.</summary>
[BattleFunction("HideElementsBall")]
public sealed class FunctionLogicHideElementorBall : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandHideElementBall(isPlayer, isTargetSelf));
}

/// <summary>Evens the hands out. Parameter: 1 when the smaller hand draws first.</summary>
[BattleFunction("EqualHandCardNum")]
public sealed class FunctionLogicEqualHandCardNum : FunctionVKRBattleBase<int>
{
    protected override void Execute(int isDrawFirst) => Queue(new StrikeCommandEqualHandCardNum(isPlayer, isTargetSelf, isDrawFirst));
}
