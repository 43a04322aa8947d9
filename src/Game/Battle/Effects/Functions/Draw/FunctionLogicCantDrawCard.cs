namespace Dusmere.Game;

[BattleFunction("CantDrawCard")]
public sealed class FunctionLogicCantDrawCard : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeRoleDrawCardState(isPlayer, isTargetSelf, canDrawCard: false));
}
