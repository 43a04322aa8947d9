namespace Dusmere.Game;

/// <summary>Chosen hand cards can't be played for a while. Parameters: how many; turns.</summary>
[BattleFunction("ForbidCardBySelect", "int;int")]
public sealed class FunctinLogicForbidCardBySelect : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) =>
        Queue(new StrikeCommandForbidCardBySelect(isPlayer, isTargetSelf, number, turns));
}
