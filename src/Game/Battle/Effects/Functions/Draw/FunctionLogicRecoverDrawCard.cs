/*
 * Queues the same command as "CantDrawCard", only with canDrawCard true; the parameter text is not
 * read.
 */
namespace Dusmere.Game;

/// <summary>The target may draw again.</summary>
[BattleFunction("RecoverDrawCard", "")]
public sealed class FunctionLogicRecoverDrawCard : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeRoleDrawCardState(isPlayer, isTargetSelf, canDrawCard: true));
}
