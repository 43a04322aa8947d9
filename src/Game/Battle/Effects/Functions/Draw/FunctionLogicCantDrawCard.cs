/*
 * Queues the same command as "RecoverDrawCard", only with canDrawCard false; the parameter text is
 * not read.
 */
namespace Dusmere.Game;

/// <summary>The target draws nothing until "RecoverDrawCard".</summary>
[BattleFunction("CantDrawCard", "")]
public sealed class FunctionLogicCantDrawCard : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeRoleDrawCardState(isPlayer, isTargetSelf, canDrawCard: false));
}
