namespace Dusmere.Game;

/// <summary>Draws until both hands together hold a number of cards; the card that acts doesn't count. Parameter: the number.</summary>
[BattleFunction("DrawAllHandCardToOrderNum", "int")]
public sealed class FunctionLogicDrawAllHandCardToOrderNum : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number)
    {
        int missing = number + 1 - role.HandNum - role.oppositeRole.HandNum;
        Queue(new StrikeCommandDrawCard(isPlayer, isTargetSelf, int.Max(0, missing)));
    }
}
