/*
 * Writes trace lines about intentions, timings, buffs and dealt commands, mostly through Notice,
 * which drops them while a card is tried out unless isLogSimulate is on. LogData, LogRegistTiming,
 * LogStep and LogSkill use Line instead, which has no such filter. Both routes test the given
 * switch together with isLog, format the text and end in logMaxStr. Methods whose arguments cost
 * work ask On first, because arguments are evaluated before Notice or Line can refuse them; they
 * then pass true. LogGroup combines several of these lines for one group of commands.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Text;
using Dusmere.Engine;

// Lines about the rules.
public static partial class LogBattle
{
    public static void LogBattleInfo(string title, string info) => Notice(isLogBattleInfo, "#Info#{0} {1}", title, info);

    public static void LogBuff(BattleData_Role role)
    {
        if (On(isLogBuff))
        {
            // Each id gets its own underscore in front: buffs 3 and 7 give "_3_7", and a role
            // without buffs gives nothing after the tag.
            Notice(true, "#{0}Buff#{1}", role.NameEn(), string.Concat(role.buffs.ConvertAll(buff => "_" + buff.id)));
        }
    }

    /// <param name="tempIntentionParams">The intention tested.</param>
    /// <param name="isFit">The first condition that failed, or none.</param>
    public static void LogAddIntentions(TempIntentionParams tempIntentionParams, IntentionDataConditionBase? isFit)
    {
        if (On(isLogIntentionFit))
        {
            // The parameter holds the failed condition, so null means that the intention passed.
            // The key at the end of the line is there only after a failure.
            var (word, mark) = FitWords(isFit);
            Notice(true, "#{0}#{1} {2} {3} {4}",
                word, mark, tempIntentionParams.BattleDataRole.Name(), tempIntentionParams.Intention.FullName, isFit?.Key);
        }
    }

    public static void LogSortIntentions(string title, IReadOnlyList<TempIntentionParams> listTempIntentionParamses)
    {
        if (On(isLogSortIntention))
        {
            // The two overloads differ only in the type of entry; the lambda tells LogSorted where
            // to find the intention.
            LogSorted(title, listTempIntentionParamses, entry => entry.Intention);
        }
    }

    public static void LogSortIntentions(string title, IReadOnlyList<IntentionCommands> intentionsCmds)
    {
        if (On(isLogSortIntention))
        {
            LogSorted(title, intentionsCmds, entry => entry.Intention);
        }
    }

    /// <summary>
    /// Has no switch of its own, so isLog and the filter for tried-out cards decide alone.
    /// </summary>
    public static void LogTemp(string info) => Notice(true, "{0}", info);

    public static void LogCmd(string str) => Notice(isLogCmd, "#Cmd#{0}", str);

    /// <summary>A group that was left out because a role is dead.</summary>
    public static void LogDealData(IntentionCommands intentionCommands)
    {
        if (On(isLogDealData))
        {
            Notice(true, "#DD#死亡跳过{0}", intentionCommands.Intention.FullName);
        }
    }

    public static void LogDealData(bool isImmueCounter, bool isHasStunned, bool isHasBuffAdded)
    {
        if (On(isLogDealData))
        {
            // Immunity or a counter wins over the other two flags, which are then not mentioned.
            // Without it both can show: true and true give "+眩晕+Buff", and false and false leave
            // only the tag.
            Notice(true, "#DD#{0}",
                isImmueCounter ? "被免疫" : (isHasStunned ? "+眩晕" : string.Empty) + (isHasBuffAdded ? "+Buff" : string.Empty));
        }
    }

    /// <summary>
    /// The command is passed as an object and not as text, so its text is left to the formatting,
    /// which runs only after the switch has been tested. That is why no outer check is needed here.
    /// </summary>
    public static void LogDealData(BaseBattleStrikeCommand cmd) => Notice(isLogDealData, "#DD#{0}", cmd);

    public static void LogFunctionExcute(string info) => Notice(isLogFunctionExcute, "#FuncEx#{0}", info);

    public static void LogFunction(string info) => Notice(isLogFunction, "#Fun#fun {0}", info);

    public static void LogLastStrikes(StrikesFlowManager strikesFlowManager)
    {
        if (On(isLogLastStrikes))
        {
            // GetLastCmdsNames would run on every call if it stood in a Notice without the check
            // around it.
            Notice(true, "#LastCmds#lastCmd: {0}", strikesFlowManager.GetLastCmdsNames());
        }
    }

    public static void LogCurStrikes(StrikesFlowManager strikesFlowManager)
    {
        if (On(isLogCurStrikes))
        {
            Notice(true, "#CurCmds#CurCmd: {0}", strikesFlowManager.GetCurCmdsNames());
        }
    }

    /// <param name="title">What happened.</param>
    /// <param name="timingIntention">The intention whose moment is being dealt with.</param>
    /// <param name="intention">The intention in question.</param>
    public static void LogLastIntentions(string title, BattleData_Intention? timingIntention, BattleData_Intention? intention)
    {
        if (On(isLogLastIntentions))
        {
            // Both intentions may be null. With the title "add" and two nulls the line reads
            // "#LastIntens#add : NullIntention_NullType".
            Notice(true, "#LastIntens#{0}: {1}_{2}",
                title + " " + intention?.FullName,
                timingIntention?.keyName ?? "NullIntention", timingIntention?.GetTypeListStr() ?? "NullType");
        }
    }

    public static void LogCard(BattleViewCardPlayedEvent evt, bool isCounter, bool isShowFrame)
    {
        // Played cards depend on the master switch alone. The check stands here because the names
        // are looked up before Notice is entered.
        if (isLog)
        {
            var card = evt.cardData;
            Notice(true, "#Play#{0}{1}打牌:{2}_{3}{4}",
                Frame(isShowFrame), evt.role.Name(), NameCH(card), card.config.id, isCounter ? "反制" : string.Empty);
        }
    }

    public static void LogSelectCard(StrikeCommandBreakFlow cmd, string desc) => Notice(isLogSelectCard, "#Select#{0}:{1}", cmd, desc);

    public static void LogStopLogic(IReadOnlyList<TempIntentionParams> list, bool isStopLogic)
    {
        // Only a stop is reported, and it shares the switch of LogSelectCard. The flag is tested
        // first, so the usual call ends without looking up a switch.
        if (isStopLogic && On(isLogSelectCard))
        {
            var names = new StringBuilder();
            foreach (var entry in list)
            {
                names.Append('_').Append(entry.Intention.FullName);
            }

            Notice(true, "#Select#StopLogic {0}", names);
        }
    }

    public static void DebugTimingRaise(BattleData_Intention buffIntention, TimingVKRBase timing, bool isBuffIntentionCanTrigger)
    {
        // Reports only intentions that could not trigger; those that could are passed over without
        // a line. The timing may lack a role or an intention, and those places then stay empty.
        if (!isBuffIntentionCanTrigger && On(isLogTimingRaise))
        {
            Notice(
                true,
                "#TFail#T{0}{1}_{2}_Fail {3} t:{4}_{5}",
                timing.role?.Name(),
                timing.IntentionBelongTo?.FullName,
                timing.GetType().Name,
                buffIntention.FullName,
                buffIntention.actionRole.Name(),
                buffIntention.getConfig.timingActionRole);
        }
    }

    public static void DebugBuffIntentionFit(
        TimingVKRBase timing, TempIntentionParams tempBuffIntentionParams, int index, IntentionDataConditionBase? isFit)
    {
        if (On(isLogBuffIntentionFit))
        {
            var (word, mark) = FitWords(isFit);
            // The key of the failed condition is added behind the timing, so a line without a key
            // belongs to an intention that passed.
            string moment = isFit is null ? timing.ToString() : timing + " " + isFit.Key;
            Notice(
                true,
                "#{0}#{1} {2} {3}:{4}  {5}",
                word,
                mark,
                tempBuffIntentionParams.BattleDataRole.Name(),
                index,
                tempBuffIntentionParams.Intention.FullName,
                moment);
        }
    }

    public static void DebugTimingTrigger(TimingVKRBase timing, int triggerIntentionCount)
    {
        if (On(isLogTiming))
        {
            // Written for a count of 0 as well, which shows that a timing came up and nothing
            // answered it.
            Notice(true, "#Timing#T{0}{1}_{2} num:{3}",
                timing.role?.Name(), timing.IntentionBelongTo?.FullName, timing.GetType().Name, triggerIntentionCount);
        }
    }

    /// <summary>What a group of commands has come to, and how both sides stand after it.</summary>
    internal static void LogGroup(IntentionCommands group, BattleDataCenter state)
    {
        // Reports the outcome first, then the commands, then the health of both sides. The first
        // two go through Notice and are filtered there.
        LogDealData(
            group.HasImmuneOrCounterCommand(),
            group.IsHasCmd<StrikeCommandHadRemovedCard>(),
            group.IsHasCmd<StrikeCommandRoleAddBuff>());
        LogAfterDealData(group.Intention.FullName + group.GetCmdNames());
        // LogData goes through Line, which doesn't filter, so the test has to stand here; without
        // it the figures of a tried-out card would look like real ones. Turning isLogSimulate on
        // doesn't bring this line back.
        if (!state.IsSimulating)
        {
            var (hero, monster) = (state.BattleDataPlayer, state.BattleDataMonster);
            // Each side is shown as health+shield: 20 health and 5 layers of shield give "20+5".
            LogData($"{hero.Name()} {hero.heroData.hp}+{hero.GetShieldLayer()} "
                + $"{monster.Name()} {monster.heroData.hp}+{monster.GetShieldLayer()}");
        }
    }

    public static void LogAfterDealData(string info) => Notice(isLogAfterDealData, "#AfterD#{0}", info);

    public static void LogData(string str) => Line(isLogData, "#Data#{0}", str);

    public static void LogRegistTiming(IntentionFrom intentionFrom, BattleData_Intention intention)
    {
        if (On(isLogRegistTiming))
        {
            var row = intention.getConfig;
            // An intention that comes from no buff leaves the place after "buff_" empty.
            Line(true, "#RegistTm#buff_{0} {1} regist {2}", intentionFrom.buffBelongTo?.buffID, row.name, row.timing);
        }
    }

    /// <summary>
    /// isLog is asked early only to save building the frame text; Line still tests isLogStep and
    /// isLog for the whole line.
    /// </summary>
    public static void LogStep(string str, bool isShowFrame = false) => Line(isLogStep, "#Step#{0}{1}", Frame(isShowFrame && isLog), str);

    public static void LogSkill(BattleEventReleaseASkill evt)
    {
        if (isLog)
        {
            Line(true, "#Skill#Skill {0}", evt.BattleDataSkill.Config.id);
        }
    }

    /// <summary>
    /// Writes the entries in the order in which they arrive and sorts nothing itself. The title "A"
    /// with priorities 2 and 1 gives "A 2_X 1_Y". It passes true to Notice, so callers test
    /// isLogSortIntention before.
    /// </summary>
    private static void LogSorted<T>(string title, IReadOnlyList<T> entries, Func<T, BattleData_Intention> intentionOf)
    {
        var text = new StringBuilder(title);
        foreach (var entry in entries)
        {
            var intention = intentionOf(entry);
            text.Append(' ').Append(intention.Priority).Append('_').Append(intention.FullName);
        }

        Notice(true, "#sort#{0}", text);
    }

    private static (string Word, string Mark) FitWords(IntentionDataConditionBase? failed) => failed is null ? ("通过", "√") : ("不通过", "×");

    /// <summary>
    /// The number is read when the line is made, since a collected line may be printed many frames
    /// later. The space belongs to the number, so nothing is left over when it isn't shown.
    /// </summary>
    private static string Frame(bool isShown) => isShown ? Time.FrameCount + " " : string.Empty;

    /// <summary>
    /// Looks the name up in the localization on each call, so callers test their switch before they
    /// ask for it.
    /// </summary>
    private static string NameCH(BattleData_Card card) => LocalizationManager.Instance.GetString(card.config.name);

    // Not while a card is only tried out.
    private static void Notice(bool own, string format, params ReadOnlySpan<object?> args)
    {
        if (On(own))
        {
            // The text is already formatted when the filter for tried-out cards is asked; a
            // dropped line has still cost its formatting.
            NoticeWithoutSimu(EngineConsole.Format(format, args));
        }
    }

    /// <summary>
    /// For lines that must also appear while a card is tried out. Otherwise it ends in logMaxStr
    /// just as Notice does.
    /// </summary>
    private static void Line(bool own, string format, params ReadOnlySpan<object?> args)
    {
        if (On(own))
        {
            logMaxStr(EngineConsole.Format(format, args));
        }
    }
}
