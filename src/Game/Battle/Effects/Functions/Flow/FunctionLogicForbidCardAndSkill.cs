namespace Dusmere.Game;

/// <summary>The acting role may play nothing but attacks, and no skills.</summary>
[BattleFunction("ForbidCardAndSkill", "")]
public sealed class FunctionLogicForbidCardAndSkill : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCardAndSkillState(isPlayer, isTargetSelf, isForbid: true));
}
