namespace Dusmere.Game;

/// <summary>Parameters: whose cards, 0 the player's; zone (0 hand, 1 deck, 2 grave); buff; layers for each card; card ids joined by "-".</summary>
[BattleFunction("AddBuffByCardPool")]
public sealed class FunctionLogicAddBuffByCardPool : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 5;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByCardPool(
        isPlayer, isTargetSelf, value.Int(1) == 0, value.Int(2), value.Int(3), value.Int(4), value.IntList(5)));
}
