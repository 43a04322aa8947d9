namespace Dusmere.Game;

/// <summary>Chosen hand cards leave the battle. Parameters: how many can be chosen; element, 5 any.</summary>
[BattleFunction("RemoveHandCardByElement", "int;element")]
public sealed class FunctionLogicRemoveHandCardByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int element) =>
        Queue(new StrikeCommandRemoveHandCardByElement(isPlayer, isTargetSelf, number, element));
}
