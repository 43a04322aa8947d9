/*
 * Compares both hands, whichever side acts, and leaves the moving to follow-up draw and discard
 * commands.
 */
namespace Dusmere.Game;

/// <summary>Evens the hands out: with 1 the smaller one draws what it can, then the larger one discards the rest.</summary>
public sealed class StrikeCommandEqualHandCardNum(bool isPlayer, bool isTargetSelf, int isDrawFirst)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int IsDrawFirst { get; } = isDrawFirst;

    public override void DealData(BattleDataCenter dataCenter)
    {
        // On a tie the order does not matter, since a difference of 0 adds no command.
        var more = dataCenter.BattleDataPlayer;
        var fewer = dataCenter.BattleDataMonster;
        if (more.HandNum < fewer.HandNum)
        {
            (more, fewer) = (fewer, more);
        }

        int difference = more.HandNum - fewer.HandNum;
        if (IsDrawFirst == 1)
        {
            // Limited by the smaller side's deck: hands of 7 and 3 with 3 cards in that deck give
            // 3 draws and 1 discard.
            int drawn = int.Min(fewer.DeckNum, difference);
            if (drawn > 0)
            {
                ExcuteAddOtherCmd(new StrikeCommandDrawCard(fewer.isPlayer, isTargetSelf: true, drawn));
            }

            difference -= drawn;
        }

        if (difference > 0)
        {
            ExcuteAddOtherCmd(new StrikeCommandDiscardCard(more.isPlayer, isTargetSelf: true, difference));
        }
    }
}
