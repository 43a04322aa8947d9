namespace Dusmere.Game;

/// <summary>Parameters: card ids joined by "-"; how many of each.</summary>
[BattleFunction("CreateCardsToHandByIdAndNum")]
public sealed class FunctionLogicCreateCardsToHandByIdAndNum : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCreateCardsToHandByIdAndNum(isPlayer, isTargetSelf, value.IntList(1), value.Int(2)));
}
