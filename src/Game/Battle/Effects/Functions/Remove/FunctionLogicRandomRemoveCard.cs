namespace Dusmere.Game;

/// <summary>So many random hand cards leave the battle.</summary>
[BattleFunction("RandomRemoveCard", "int")]
public sealed class FunctionLogicRandomRemoveCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRandomRemoveCard(isPlayer, isTargetSelf, number));
}
