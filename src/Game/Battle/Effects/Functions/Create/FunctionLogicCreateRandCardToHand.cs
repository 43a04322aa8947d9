namespace Dusmere.Game;

/// <summary>
/// New cards into the hand. Parameters: 1 when the cards leave the battle once played; how many; card ids, one of which is drawn.
/// </summary>
[BattleFunction("CreateRandCardToHand", "flag;int;NewCard-...")]
public sealed class FunctionLogicCreateRandCardToHand : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "CreateRandCardToHand para cout error : {0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCreateRandCardToHand(isPlayer, isTargetSelf, value.IntList(3), value.Int(1), value.Int(2)));
}
