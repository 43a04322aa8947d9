namespace Dusmere.Game;

/// <summary>Keeps a tally: a buff of the target gets as many layers as an expression says. Parameters: buff; expression.</summary>
[BattleFunction("SetBuffByExpression", "Buff;expression")]
public sealed class FunctionLogicSetBuffByExpression : FunctionVKRBattleBase<int, BattleExpression>
{
    protected override void Execute(int buffId, BattleExpression expression) =>
        Queue(new StrikeCommandSetBuffByExpression(isPlayer, isTargetSelf, buffId, expression));
}
