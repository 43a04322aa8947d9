namespace Dusmere.Game;

[BattleFunction("RandomDiscardFromDeck")]
public sealed class FunctionLogicRandomDiscardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandRandomDiscardFromDeck(isPlayer, isTargetSelf, count));
}
