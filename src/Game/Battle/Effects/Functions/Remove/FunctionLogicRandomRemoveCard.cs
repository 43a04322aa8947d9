namespace Dusmere.Game;

[BattleFunction("RandomRemoveCard")]
public sealed class FunctionLogicRandomRemoveCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRandomRemoveCard(isPlayer, isTargetSelf, number));
}
