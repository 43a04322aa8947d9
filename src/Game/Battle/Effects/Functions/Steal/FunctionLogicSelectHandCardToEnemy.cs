namespace Dusmere.Game;

/// <summary>The acting role gives hand cards away.</summary>
[BattleFunction("SelectHandCardToEnemy", "int")]
public sealed class FunctionLogicSelectHandCardToEnemy : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSelectHandCardToEnemy(isPlayer, isTargetSelf, number));
}
