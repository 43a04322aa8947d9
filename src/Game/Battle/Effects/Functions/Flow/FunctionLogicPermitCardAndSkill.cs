/*
 * Queues the same command as "ForbidCardAndSkill", only with isForbid false; the parameter text is
 * not read.
 */
namespace Dusmere.Game;

/// <summary>Ends "ForbidCardAndSkill".</summary>
[BattleFunction("PermitCardAndSkill", "")]
public sealed class FunctionLogicPermitCardAndSkill : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCardAndSkillState(isPlayer, isTargetSelf, isForbid: false));
}
