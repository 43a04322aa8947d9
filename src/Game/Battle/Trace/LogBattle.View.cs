/*
 * Writes trace lines about animations, effects and lights through Print or LogFrame, so none of
 * them waits in the batcher or is filtered while a card is tried out. Most need their own switch
 * and isLog. LogAnimLogic and LogAnimCmdsEffects use IsAnimLogic instead, for which either isLog
 * or isLogBattleAnim is enough.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

// Lines about what the player sees; printed at once, so that their times are right.
public static partial class LogBattle
{
    /// <summary>Ask before putting a line of the animation logic together.</summary>
    public static bool IsAnimLogic => isLog || isLogBattleAnim;

    public static void LogTimeScale(string info)
    {
        if (On(isLogTimeScale))
        {
            Print(true, "#TimeScale#TimeScale: {0} {1}", Time.Scale, info);
        }
    }

    /// <summary>A step of the replay of one intention.</summary>
    public static void LogAnimState(bool isActionUnit, CapturedBattleData captureBattleData, object currentState, string info)
    {
        if (On(isLogAnimState))
        {
            // The check around it saves joining the texts; LogFrame tests only isLog and adds the
            // frame and the time.
            LogFrame("#Anim" + (isActionUnit ? "Main" : "Child") + "#", captureBattleData + " " + currentState + " " + info);
        }
    }

    public static void LogCardAnim(string info)
    {
        if (On(isLogCardAnim))
        {
            LogFrame("#CardAnim#", info);
        }
    }

    /// <summary>
    /// With isLogBattleAnim on and isLog off this line still appears, while LogAnimStart and its
    /// neighbours stay silent, because they go through On.
    /// </summary>
    public static void LogAnimLogic(string title, string info) => Print(IsAnimLogic, "#动画逻辑#{0} {1}", title, info);

    public static void LogAnimCmdsEffects(CapturedBattleData aData)
    {
        if (IsAnimLogic)
        {
            // Data without an intention leaves both places empty instead of failing.
            Print(true, "#{0}效果#效果{1}", aData.Intention?.RoleName, aData.Intention?.FullName);
        }
    }

    public static void LogAnimEffect(BattleData_Intention aBattleDataIntention)
    {
        // Needs both switches, unlike LogAnimCmdsEffects, although the two lines look alike.
        if (On(isLogBattleAnim))
        {
            Print(true, "#{0}特效#特效 {1} {2}",
                aBattleDataIntention.RoleName, aBattleDataIntention.FullName, aBattleDataIntention.getConfig.selfEffect);
        }
    }

    public static void LogAnimCmd(CapturedBattleData data, BaseBattleStrikeCommand cmd)
    {
        if (On(isLogBattleAnim))
        {
            // Names the class that the command has at run time, not the base class of the
            // parameter.
            Print(true, "#{0}Cmd#Cmd {1}", data.Intention?.RoleName, cmd.GetType().Name);
        }
    }

    /// <summary>
    /// The arguments are ready or cheap to get, so the switch is tested in the call itself and no
    /// block is needed around it.
    /// </summary>
    public static void LogAnimStart(bool isPlayer, string name, float speed) =>
        Print(On(isLogBattleAnim), "#{0}动画#开始 {1} {2}", SideName(isPlayer), name, speed);

    public static void LogAnimEnd(bool isPlayer, string name) => Print(On(isLogBattleAnim), "#{0}动画#结束 {1}", SideName(isPlayer), name);

    public static void LogAnimPlay(string title, string info) => Print(On(isLogBattleAnim), "#播放#{0} {1}", title, info);

    public static void LogAnimtor(string title, string info) => Print(On(isLogBattleAnim), "#Anmt#{0} {1}", title, info);

    public static void LogSelectAnim(int animCount)
    {
        if (On(isLogSelectAnim))
        {
            Print(true, "#AnimSelect#AnimCount: {0}", animCount);
        }
    }

    /// <param name="cardName">The name that the card's picture shows.</param>
    /// <param name="isInSpecial">Only a card that has its special light is worth a line.</param>
    public static void LogSpecialColor(string cardName, bool isInSpecial) =>
        Print(isInSpecial && On(isLogSpecialColor), "#Special#{0}背光", cardName);

    /// <summary>
    /// The word becomes part of the tag between the # signs, so the lines of the two sides carry
    /// different tags.
    /// </summary>
    private static string SideName(bool isPlayer) => isPlayer ? "玩家" : "怪物";
}
