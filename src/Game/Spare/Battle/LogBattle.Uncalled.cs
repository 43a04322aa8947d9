/*
 * Battle log lines, each behind its own switch and marked with a tag between hash signs by which
 * the output can be filtered.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

public static partial class LogBattle
{
    public static void LogMonsterAI(IReadOnlyCollection<BattleData_Card> canPlayList, IReadOnlyCollection<BattleData_Card> cards) =>
        Print(On(isLogMonsterAI), "#ai#怪物可出牌数量：{0}  牌数量:{1}", canPlayList.Count, cards.Count);

    /// <summary>
    /// A call with one string alone binds here, so its text is an argument and not a format.
    /// </summary>
    public static void LogParseCondition(string str) => Line(isLogParseCondition, "#解析条件#{0}", str);

    public static void LogParseCondition(string format, params ReadOnlySpan<object?> args) =>
        Print(On(isLogParseCondition), "#解析条件#" + format, args);

    public static void LogConditionSource(string title, string desc) => Console(On(isLogConditionSource), "#{0}#{1}", title, desc);

    public static void LogSelectCard(string cmdName, string desc) => Notice(isLogSelectCard, "#Select#{0}:{1}", cmdName, desc);

    public static void LogSpecialColor(BattleData_Card? cardData, string str)
    {
        // Checked before the name is looked up; Print then gets a plain true.
        if (On(isLogSpecialColor))
        {
            Print(true, "#Special#{0}:{1}", cardData is null ? string.Empty : NameCH(cardData), str);
        }
    }
}
