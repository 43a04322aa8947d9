namespace Dusmere.Game;

/// <summary>Chosen hand cards leave the battle. Parameter: how many can be chosen.</summary>
[BattleFunction("RemoveCard", "int")]
public sealed class FunctionLogicRemoveCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRemoveCard(isPlayer, isTargetSelf, number));
}
