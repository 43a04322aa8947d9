namespace Dusmere.Game;

/// <summary>Random hand cards of a type cost more or less. Parameters: card type; how many; change; turns.</summary>
[BattleFunction("AddCostRandomByType", "CardType;int;int;int")]
public sealed class FunctionlogicAddCostRandomByType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "AddCostRandomByType para cout error : {0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandomByType(
            isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4), isCostDelta: true));
}
