namespace Dusmere.Game;

/// <summary>Adds a multiple of a value to it. Parameters: factor; property word.</summary>
[BattleFunction("AddPropertyByMultiple", "number;property")]
public sealed class FunctionLogicAddPropertyByMultiple : FunctionVKRBattleBase<float, string>
{
    protected override void Execute(float factor, string word) =>
        Queue(new StrikeCommandAddPropertyByMultiple(factor, word, isPlayer, isTargetSelf));
}
