namespace Dusmere.Game;

/// <summary>Chosen grave cards leave the battle. Parameter: how many can be chosen.</summary>
[BattleFunction("RemoveCardFromGrave", "int")]
public sealed class FunctionLogicRemoveCardFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRemoveCardFromGrave(isPlayer, isTargetSelf, number));
}
