namespace Dusmere.Game;

/// <summary>Sets the share of the player's grave that returns to the deck each turn.</summary>
[BattleFunction("SetShufflePect", "number")]
public sealed class FunctionLogicSetShufflePect : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share) => Queue(new StrikeCommandSetShufflePect(isPlayer, isTargetSelf, share));
}
