namespace Dusmere.Game;

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromGrave")]
public sealed class FunctionLogicSearchCardFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromGrave(isPlayer, isTargetSelf, number));
}
