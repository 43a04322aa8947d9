namespace Dusmere.Game;

/// <summary>Parameters: whose buff, 0 the acting role's; buff; cards for each layer.</summary>
[BattleFunction("DrawCardByBuffLayer")]
public sealed class FunctionLogicDrawCardByBuffLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawCardByBuffLayer(isPlayer, isTargetSelf, RoleOfSide(value.Int(1)), value.Int(2), value.Float(3)));
}
