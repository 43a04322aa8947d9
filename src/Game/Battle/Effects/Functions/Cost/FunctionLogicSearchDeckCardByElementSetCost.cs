namespace Dusmere.Game;

/// <summary>Fetches deck cards at another cost. Parameters: how many can be chosen; element, 5 any; cost; turns.</summary>
[BattleFunction("SearchDeckCardByElementSetCost", "int;element;int;int")]
public sealed class FunctionLogicSearchDeckCardByElementSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "SearchDeckCardByElementSetCost para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSearchDeckCardByElementSetCost(
            isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4)));
}
