/*
 * Sends trace lines out by several routes, none of which asks whether a card is only being tried
 * out. Line formats the text and leaves it to logMaxStr, which collects or prints it. Print and
 * Console write at once and test only the flag they are given, so callers combine their switch
 * with isLog through On. Where the text costs a lookup or a loop, the method asks On first and
 * then passes true.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Text;
using Dusmere.Engine;

// Lines about previews, parsing, tests and the monster's play.
public static partial class LogBattle
{
    public static void LogMonsterAI(string info) => Line(isLogMonsterAI, "#ai#{0}", info);

    public static void LogMonsterAI(StrikeCommandIntentionFinish e)
    {
        if (On(isLogMonsterAI))
        {
            // Printed at once, while the overload that takes a string goes through Line and may be
            // collected, so the two can come out in another order than they were called. A missing
            // intention or a missing card gives NoCard.
            Print(true, "#ai#finishCard {0}", e.finishIntentionFrom?.cardBelongTo is { } card ? NameCH(card) : "NoCard");
        }
    }

    public static void logBattleProccess(string aStr) => logMaxStr(aStr);

    public static void LogSimulateResult(IEnumerable<BattleData_Card> cardList)
    {
        if (On(isLogSimulateResult))
        {
            var names = new StringBuilder();
            foreach (var card in cardList)
            {
                names.Append(' ').Append(NameCH(card));
            }

            // Line and not Notice, which would drop the result if a card is still being tried out
            // and isLogSimulate is off.
            Line(true, "#Sm#{0}", names);
        }
    }

    public static void LogLight(Component card, string str) => Line(isLogLight, "#Lt#{0} {1}", card.Name, str);

    public static void LogRebound(TempIntentionParams tempIntentionParams)
    {
        // Rebounds have no switch of their own; they share the one of LogAddIntentions.
        if (On(isLogIntentionFit))
        {
            Line(true, "反弹{0}_{1}", tempIntentionParams.BattleDataRole.Name(), tempIntentionParams.Intention.FullName);
        }
    }

    public static void log(string aStr) => Line(true, "Battle{0}", aStr);

    public static void LogTestData(string info) => Line(isLogTestData, "#Test#{0}", info);

    public static void LogAutoTest(string title, string content) => Line(true, "#QA#{0} {1}", title, content);

    public static void debugBuff(string str) => Line(true, "BattleDebug_Buff@{0}\n", str);

    public static void debugFunction(string str) => Line(true, "#Func#{0}", str);

    public static void debugEventTiming(string str) => Line(true, "<color=#8A2BE2>BattleDebug_Timing@{0}</color>\n", str);

    public static void LogParseFunction(IntentionDefinition intention, IReadOnlyList<string> content)
    {
        if (On(isLogParseFunction))
        {
            Line(true, "#ParseFun#{0} {1}", intention.Name, new List<string>(content).ListToString('_'));
        }
    }

    public static void LogConditionSource(string str) => Console(On(isLogConditionSource), "#条件判断#{0}", str);

    public static void LogPlayCardFit(BattleData_Card card, PlayResult result)
    {
        if (On(isLogPlayCardFit))
        {
            string conditions = string.Empty;
            foreach (var condition in card.Definition.Conditions)
            {
                // Each condition is put in front of the earlier ones, so A, B, C come out as C, B,
                // A, with two spaces after each.
                conditions = condition + "  " + conditions;
            }

            Print(true, "#CFit#{0}{1}: {2}({3})",
                NameCH(card), result, card.Definition.IsConditionLogicNot ? "!" : string.Empty, conditions);
        }
    }

    /// <summary>
    /// Goes straight to Debug.LogError under isLog alone, so an error can appear before collected
    /// lines that were written earlier.
    /// </summary>
    public static void error(string aStr)
    {
        if (isLog)
        {
            Debug.LogError("<color=#ff0000>Battle@" + aStr + "</color>\n");
        }
    }

    /// <summary>
    /// Doesn't ask isLog itself: a caller that passes a bare switch would print with the master
    /// switch off. IsAnimLogic relies on this.
    /// </summary>
    private static void Print(bool isOn, string format, params ReadOnlySpan<object?> args)
    {
        if (isOn)
        {
            Debug.LogFormat(format, args);
        }
    }

    private static void Console(bool isOn, string format, params object?[] args)
    {
        if (isOn)
        {
            EngineConsole.Current.LogFormat(LogKind.Log, format, args);
        }
    }
}
