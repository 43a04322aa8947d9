namespace Dusmere.Game;

/// <summary>
/// A buff by cards of some ids. Parameters: whose cards, 0 the player's; zone (0 hand, 1 deck, 2 grave); buff; layers for
/// each card; card ids.
/// </summary>
[BattleFunction("AddBuffByCardPool", "int;int;Buff;int;NewCard-...")]
public sealed class FunctionLogicAddBuffByCardPool : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicAddBuffByCardPool para error: {0}" };

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByCardPool(
        isPlayer, isTargetSelf, value.Int(1) == 0, value.Int(2), value.Int(3), value.Int(4), value.IntList(5)));
}
