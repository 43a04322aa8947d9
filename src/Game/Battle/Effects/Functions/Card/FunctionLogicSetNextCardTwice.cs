namespace Dusmere.Game;

/// <summary>The target's next card acts twice. Parameters: a number that is only shown; what becomes of that card then.</summary>
[BattleFunction("SetNextCardTwice", "int;AfterTwice")]
public sealed class FunctionLogicSetNextCardTwice : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int count, int isExile) =>
        Queue(new StrikeCommandSetNextCardTwice(isPlayer, isTargetSelf, count, (AfterTwice)isExile));
}
