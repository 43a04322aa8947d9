namespace Dusmere.Game;

/// <summary>Parameter: card types joined by "-", forbidden for the acting role itself.</summary>
[BattleFunction("CantCardType")]
public sealed class FunctionCantCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddCantCardType(isPlayer, isTargetSelf, value.IntList(1)));
}
