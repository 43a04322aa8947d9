namespace Dusmere.Game;

/// <summary>Grave cards go anywhere into the deck. Parameter: how many.</summary>
[BattleFunction("ShuffleCardsFromGrave", "int")]
public sealed class FunctionLogicShuffleCardsFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandShuffleCardsFromGrave(isPlayer, isTargetSelf, count));
}
