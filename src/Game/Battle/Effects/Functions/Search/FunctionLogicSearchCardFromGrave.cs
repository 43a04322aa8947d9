namespace Dusmere.Game;

/// <summary>Grave cards come to the hand. Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromGrave", "int")]
public sealed class FunctionLogicSearchCardFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromGrave(isPlayer, isTargetSelf, number));
}
