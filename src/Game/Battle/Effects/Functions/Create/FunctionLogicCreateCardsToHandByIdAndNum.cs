namespace Dusmere.Game;

/// <summary>New cards into the hand. Parameters: card ids; how many of each.</summary>
[BattleFunction("CreateCardsToHandByIdAndNum", "NewCard-...;int")]
public sealed class FunctionLogicCreateCardsToHandByIdAndNum : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "CreateCardsToHandByIdAndNum para cout error : {0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCreateCardsToHandByIdAndNum(isPlayer, isTargetSelf, value.IntList(1), value.Int(2)));
}
