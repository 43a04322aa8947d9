namespace Dusmere.Game;

/// <summary>Only something to see: the ball of elements is hidden.</summary>
[BattleFunction("HideElementsBall", "")]
public sealed class FunctionLogicHideElementorBall : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandHideElementBall(isPlayer, isTargetSelf));
}
