namespace Dusmere.Game;

[BattleFunction("ChangeMaxCardValue")]
public sealed class FunctionLogicChangeMaxCardValue : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeMaxCardValue(isPlayer, isTargetSelf, change));
}
