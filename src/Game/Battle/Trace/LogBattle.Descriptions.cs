/*
 * Builds text about intentions, functions and cards and returns it to the caller.
 * getIntentionLogInfo joins a heading from getIntentionName and a body from getIntentionContent
 * with a line break. No switch is asked here, so the text is built on every call, and a caller
 * that wants to save the work checks its switch first.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

// Descriptions that others put into their own lines; they print nothing.
public static partial class LogBattle
{
    public static string getIntentionLogInfo(BattleData_Intention battleDataIntention) =>
        getIntentionName(battleDataIntention) + "\n" + getIntentionContent(battleDataIntention);

    public static string getIntentionName(BattleData_Intention battleDataIntention)
    {
        string role = battleDataIntention.actionRole.NameEn();
        // The buff case is tried before the card case, and each needs both its source and a config
        // that isn't null. Otherwise the name is empty, and getIntentionLogInfo starts with the
        // line break.
        return battleDataIntention.IntentionFrom switch
        {
            { source: EIntentionFrom.FromBuff, buffBelongToConfig: { } buff } => $"{role} Buff id:{buff.id} name:{buff.name}",
            { source: EIntentionFrom.FromCard, cardBelongToConfig: { } card } => $" {role}Card: {card.name}",
            _ => string.Empty,
        };
    }

    public static string getIntentionContent(BattleData_Intention battleDataIntention)
    {
        var row = battleDataIntention.getConfig;
        // Conditions and their parameters are joined by the same sign: [x, y] and [z] come out as
        // x;y;z.
        return $"<i><b>Intention</b></i>( Name:{battleDataIntention.FullName}, F:{Join(row.functions)}, "
            + $"T:{row.timing}, TR:{row.timingActionRole}, C:{Join(row.conditions.Select(c => Join(c.conditionParams)))}, "
            + $"IsTar:{battleDataIntention.isTargetSelf}, Action:{row.selfAnimation}, Type:{Join(row.intentionType)}, "
            + $"BuffEffect:{row.isFunctionByBuffLayer})";
    }

    /// <summary>
    /// The semicolon follows each function, the last one too: a and b give "a;b;", where Join would
    /// give "a;b".
    /// </summary>
    public static string getFunctionStr(IEnumerable<BattleDataFunctionBase> list) => string.Concat(list.Select(function => function + ";"));

    public static string getCardInfo(BattleData_Card aCard) =>
        aCard.config.name + " ID:" + aCard.config.id + " Type:" + aCard.config.cardType;

    private static string Join(IEnumerable<string> parts) => string.Join(';', parts);
}
