namespace Dusmere.Game;

/// <summary>Parameters: how many can be chosen; element, 5 any; cost; turns.</summary>
[BattleFunction("SearchDeckCardByElementSetCost")]
public sealed class FunctionLogicSearchDeckCardByElementSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSearchDeckCardByElementSetCost(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4)));
}
