namespace Dusmere.Game;

/// <summary>The player's cards flash. Parameter: card ids.</summary>
[BattleFunction("FlashCardById", "NewCard-...")]
public sealed class FunctionLogicFlashCardById : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandFlashCardById(isPlayer, isTargetSelf, value.IntList(1)));
}
