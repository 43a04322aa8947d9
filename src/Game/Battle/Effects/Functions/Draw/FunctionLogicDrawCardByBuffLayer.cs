namespace Dusmere.Game;

/// <summary>The target draws by a buff. Parameters: whose buff, 0 the acting role's; buff; cards for each layer.</summary>
[BattleFunction("DrawCardByBuffLayer", "int;Buff;number")]
public sealed class FunctionLogicDrawCardByBuffLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature =>
        new(Form) { Surplus = Surplus.Reported, CountError = "func DrawCardByBuffLayer para error : {0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawCardByBuffLayer(isPlayer, isTargetSelf, RoleOfSide(value.Int(1)), value.Int(2), value.Float(3)));
}
