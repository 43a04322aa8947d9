namespace Dusmere.Game;

/// <summary>Evens the hands out. Parameter: 1 when the smaller hand draws first.</summary>
[BattleFunction("EqualHandCardNum", "flag")]
public sealed class FunctionLogicEqualHandCardNum : FunctionVKRBattleBase<int>
{
    protected override void Execute(int isDrawFirst) => Queue(new StrikeCommandEqualHandCardNum(isPlayer, isTargetSelf, isDrawFirst));
}
