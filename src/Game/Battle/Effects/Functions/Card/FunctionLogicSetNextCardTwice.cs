namespace Dusmere.Game;

/// <summary>The target's next card acts twice. Parameters: a number that is only shown; 1 when that card then leaves the battle, 0 when it stays, even if it would burn.</summary>
[BattleFunction("SetNextCardTwice", "int;flag")]
public sealed class FunctionLogicSetNextCardTwice : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int count, int isExile) => Queue(new StrikeCommandSetNextCardTwice(isPlayer, isTargetSelf, count, isExile));
}
