namespace Dusmere.Game;

/// <summary>
/// Draws up to a number of hand cards. Parameter: the number. For the acting role one card is not counted, although a played card
/// has left the hand by then: its hand ends one card above the number.
/// </summary>
[BattleFunction("DrawCardToOrderNum", "int")]
public sealed class FunctionLogicDrawCardToOrderNum : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number)
    {
        int held = isTargetSelf ? role.HandNum - 1 : role.oppositeRole.HandNum;
        Queue(new StrikeCommandDrawCard(isPlayer, isTargetSelf, int.Max(0, number - held)));
    }
}
