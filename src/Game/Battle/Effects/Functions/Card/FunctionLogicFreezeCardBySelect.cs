namespace Dusmere.Game;

/// <summary>Chosen hand cards freeze. Parameters: how many; turns.</summary>
[BattleFunction("FreezeCardBySelect", "int;int")]
public sealed class FunctionLogicFreezeCardBySelect : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) =>
        Queue(new StrikeCommandFreezeCardBySelect(isPlayer, isTargetSelf, number, turns));
}
