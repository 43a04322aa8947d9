namespace Dusmere.Game;

/// <summary>Counts the player's cards. Parameters: buff; zone (0 hand, 1 deck, 2 grave, other all); card type; ratio.</summary>
[BattleFunction("AddBuffByCardType", "Buff;int;CardType;number")]
public sealed class FunctionLogicAddBuffByDeckCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicAddBuffByCardType para count error" };

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByCardType(
        isPlayer, isTargetSelf, value.Int(1), value.Int(3), value.Float(4), value.Int(2), isPlayersCards: true));
}
