namespace Dusmere.Game;

/// <summary>The player's cards flash. Parameter: card ids joined by "-".</summary>
[BattleFunction("FlashCardById")]
public sealed class FunctionLogicFlashCardById : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Ids);

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandFlashCardById(isPlayer, isTargetSelf, value.IntList(1)));
}
