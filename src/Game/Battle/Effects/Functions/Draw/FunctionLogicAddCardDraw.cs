namespace Dusmere.Game;

/// <summary>Parameter: what is added to the cards drawn each turn.</summary>
[BattleFunction("AddCardDraw")]
public sealed class FunctionLogicAddCardDraw : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddCardDraw(isPlayer, isTargetSelf, change));
}
