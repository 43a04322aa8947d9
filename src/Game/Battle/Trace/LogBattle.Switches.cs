/*
 * Holds the flags that decide which trace lines are written. Each property returns a reference, so
 * callers both read and set a flag through the same name, as in LogBattle.isLog = true. All but
 * isLogPerform lead to the one TraceSwitches object of the current GameContext, which is looked up
 * anew on each access; isLogPerform leads to the StopwatchManager. Most methods combine their flag
 * with isLog through On, so setting a flag alone usually shows nothing.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

// The switches. Nearly every line also needs isLog, the master switch.
public static partial class LogBattle
{
    /// <summary>Master switch.</summary>
    public static ref bool isLog => ref Switches.IsLog;

    /// <summary>Lets lines through that arise while a card is only tried out.</summary>
    public static ref bool isLogSimulate => ref Switches.IsLogSimulate;

    public static ref bool isLogStep => ref Switches.IsLogStep;

    /// <summary>
    /// Covers the timings that came up, with their count; failed triggers have isLogTimingRaise.
    /// </summary>
    public static ref bool isLogTiming => ref Switches.IsLogTiming;

    /// <summary>
    /// Covers both the test of an intention and the line about a rebound.
    /// </summary>
    public static ref bool isLogIntentionFit => ref Switches.IsLogIntentionFit;

    public static ref bool isLogBuffIntentionFit => ref Switches.IsLogBuffIntentionFit;

    public static ref bool isLogPlayCardFit => ref Switches.IsLogPlayCardFit;

    /// <summary>
    /// Its lines go to the engine's console at once and are not collected, whatever isLogDetail
    /// says.
    /// </summary>
    public static ref bool isLogConditionSource => ref Switches.IsLogConditionSource;

    public static ref bool isLogFunction => ref Switches.IsLogFunction;

    /// <summary>
    /// Shared by all three forms of LogDealData: the skipped group, the outcome and the single
    /// command.
    /// </summary>
    public static ref bool isLogDealData => ref Switches.IsLogDealData;

    public static ref bool isLogCmd => ref Switches.IsLogCmd;

    /// <summary>Enough on its own for the lines of the animation logic.</summary>
    public static ref bool isLogBattleAnim => ref Switches.IsLogBattleAnim;

    /// <summary>
    /// One flag for two routes: texts may be collected, finished cards are printed at once.
    /// </summary>
    public static ref bool isLogMonsterAI => ref Switches.IsLogMonsterAI;

    public static ref bool isLogBattleInfo => ref Switches.IsLogBattleInfo;

    /// <summary>
    /// Also decides on the health line that LogGroup writes after a group of commands.
    /// </summary>
    public static ref bool isLogData => ref Switches.IsLogData;

    public static ref bool isLogBuff => ref Switches.IsLogBuff;

    public static ref bool isLogRegistTiming => ref Switches.IsLogRegistTiming;

    public static ref bool isLogTestData => ref Switches.IsLogTestData;

    public static ref bool isLogSimulateResult => ref Switches.IsLogSimulateResult;

    public static ref bool isLogLight => ref Switches.IsLogLight;

    public static ref bool isLogFunctionExcute => ref Switches.IsLogFunctionExcute;

    public static ref bool isLogLastIntentions => ref Switches.IsLogLastIntentions;

    public static ref bool isLogLastStrikes => ref Switches.IsLogLastStrikes;

    public static ref bool isLogCurStrikes => ref Switches.IsLogCurStrikes;

    /// <summary>
    /// Covers the choice of a card as well as the stop reported by LogStopLogic.
    /// </summary>
    public static ref bool isLogSelectCard => ref Switches.IsLogSelectCard;

    public static ref bool isLogSelectAnim => ref Switches.IsLogSelectAnim;

    /// <summary>Lines of the stopwatches; independent of the master switch.</summary>
    public static ref bool isLogPerform => ref StopwatchManager.Instance.IsLogged;

    /// <summary>
    /// Covers only intentions that a timing failed to trigger.
    /// </summary>
    public static ref bool isLogTimingRaise => ref Switches.IsLogTimingRaise;

    public static ref bool isLogSortIntention => ref Switches.IsLogSortIntention;

    public static ref bool isLogParseCondition => ref Switches.IsLogParseCondition;

    public static ref bool isLogAfterDealData => ref Switches.IsLogAfterDealData;

    public static ref bool isLogParseFunction => ref Switches.IsLogParseFunction;

    public static ref bool isLogSpecialColor => ref Switches.IsLogSpecialColor;

    public static ref bool isLogAnimState => ref Switches.IsLogAnimState;

    public static ref bool isLogTimeScale => ref Switches.IsLogTimeScale;

    public static ref bool isLogCardAnim => ref Switches.IsLogCardAnim;

    /// <summary>Prints every line at once instead of in large pieces.</summary>
    public static ref bool isLogDetail => ref Switches.IsLogDetail;

    /// <summary>
    /// Not kept in a field, so a change of context takes effect with the next access. A reference
    /// that a caller holds in a local variable still points into the object from which it was
    /// taken.
    /// </summary>
    private static TraceSwitches Switches => GameContext.Current.Get<TraceSwitches>();

    /// <summary>
    /// Has to be a class with fields: a property or a copied struct could not be returned by
    /// reference. Being private, it can be reached from outside only through the properties above.
    /// </summary>
    private sealed class TraceSwitches
    {
        /// <summary>
        /// Starts as false, so the flags below that start as true, such as IsLogStep, show nothing
        /// through On until this one is set.
        /// </summary>
        public bool IsLog;
        public bool IsLogSimulate;
        /// <summary>
        /// With IsLogIntentionFit, IsLogBuffIntentionFit, IsLogDealData and IsLogCardAnim one of
        /// the flags that start on: setting IsLog alone brings their lines.
        /// </summary>
        public bool IsLogStep = true;
        public bool IsLogTiming;
        public bool IsLogIntentionFit = true;
        public bool IsLogBuffIntentionFit = true;
        public bool IsLogPlayCardFit;
        public bool IsLogConditionSource;
        public bool IsLogFunction;
        public bool IsLogDealData = true;
        public bool IsLogCmd;
        public bool IsLogBattleAnim;
        public bool IsLogMonsterAI;
        public bool IsLogBattleInfo;
        public bool IsLogData;
        public bool IsLogBuff;
        public bool IsLogRegistTiming;
        public bool IsLogTestData;
        public bool IsLogSimulateResult;
        public bool IsLogLight;
        public bool IsLogFunctionExcute;
        public bool IsLogLastIntentions;
        public bool IsLogLastStrikes;
        public bool IsLogCurStrikes;
        public bool IsLogSelectCard;
        public bool IsLogSelectAnim;
        public bool IsLogTimingRaise;
        public bool IsLogSortIntention;
        public bool IsLogParseCondition;
        public bool IsLogAfterDealData;
        public bool IsLogParseFunction;
        public bool IsLogSpecialColor;
        public bool IsLogAnimState;
        public bool IsLogTimeScale;
        public bool IsLogCardAnim = true;
        public bool IsLogDetail;
    }
}
