namespace Dusmere.Game;

/// <summary>Draws up to a number of hand cards; the card that acts doesn't count. Parameter: the number.</summary>
[BattleFunction("DrawCardToOrderNum")]
public sealed class FunctionLogicDrawCardToOrderNum : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number)
    {
        int held = isTargetSelf ? role.HandNum - 1 : role.oppositeRole.HandNum;
        Queue(new StrikeCommandDrawCard(isPlayer, isTargetSelf, int.Max(0, number - held)));
    }
}
