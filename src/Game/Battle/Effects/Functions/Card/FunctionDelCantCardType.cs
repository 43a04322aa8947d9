namespace Dusmere.Game;

[BattleFunction("DelCantCardType")]
public sealed class FunctionDelCantCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDelCantCardType(isPlayer, isTargetSelf, value.IntList(1)));
}
