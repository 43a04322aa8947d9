/*
 * Builds intention rows in code, along with the definition that wraps the finishing one. The
 * factory methods start from Row, which fills in a neutral row aimed at the role itself, and then
 * set only what differs. Nothing is cached: each call, and each read of Finish, makes a new
 * object.
 */
namespace Dusmere.Game;

using System.Globalization;
using Dusmere.ProtoConfig;

/// <summary>Intention rows that no table holds: the battle makes them itself.</summary>
public static class SyntheticIntention
{
    /// <summary>
    /// Serves as key, name and function of the finishing row alike.
    /// </summary>
    public const string FinishName = "FinishIntention";
    public const string DeathName = "RoleDeathAnim";
    public const string RebirthName = "RoleRebirthAnim";

    /// <summary>The last intention of every card.</summary>
    public static IntentionDefinition Finish => new(CreateFinishIntention());

    public static Intention CreateCardCostIntention(string firstName)
    {
        var row = Row("CardCostIntention", $"C{firstName}_CardCost", 100000);
        row.functions.Add("ExecuteCardCost");
        row.intentionType.Add(ConstIntention.PLAY_CARD_COST);
        return row;
    }

    /// <summary>
    /// Its priority of -1 lies below the 0 of CreateAddBuff, so a sort by PriorityOrder puts it
    /// behind.
    /// </summary>
    public static Intention CreateFinishIntention()
    {
        var row = Row(FinishName, FinishName, -1);
        row.functions.Add(FinishName);
        row.timingActionRole = ConstDefaultTableDataValue.TYPE_NULL;
        return row;
    }

    /// <summary>With it the view plays a death.</summary>
    public static Intention CreateRoleDeathIntention()
    {
        var row = Row(DeathName, DeathName, 100000);
        row.selfAnimation = "Die";
        return row;
    }

    public static Intention CreateRoleRebirthIntention()
    {
        var row = Row(RebirthName, RebirthName, 100000);
        row.selfAnimation = "IdleBattle";
        return row;
    }

    public static Intention CreateCustomIntention(string firstName, string func, int priority, string timing, string target)
    {
        var row = Row("CustomIntention", $"{firstName}_{func}", priority);
        // The function and its arguments come in one text: "AddBuff;5;2" becomes the entries
        // AddBuff, 5 and 2, while the row's name keeps the text unsplit. Empty pieces are kept, so
        // a trailing semicolon adds an empty entry.
        row.functions.AddRange(func.Split(';'));
        row.timing = timing;
        row.target = target;
        row.timingActionRole = target;
        return row;
    }

    public static Intention CreateAddBuff(string name, int buffId, int layer)
    {
        var row = Row(name, name, 0);
        // Arguments follow the function's name as text; the invariant culture keeps them the same
        // under any system language.
        row.functions.AddRange(["AddBuff", buffId.ToString(CultureInfo.InvariantCulture), layer.ToString(CultureInfo.InvariantCulture)]);
        return row;
    }

    /// <summary>
    /// Text fields that mean "nothing" get TYPE_NULL here; fields not listed keep the defaults of
    /// Intention.
    /// </summary>
    private static Intention Row(string key, string name, int priority) => new()
    {
        proro_key_1 = key,
        name = name,
        priority = priority,
        target = ConstDefaultTableDataValue.INTENTION_TARGET_SELF,
        timingActionRole = ConstDefaultTableDataValue.INTENTION_TARGET_SELF,
        timing = ConstDefaultTableDataValue.TYPE_NULL,
        selfAnimation = ConstDefaultTableDataValue.TYPE_NULL,
        selfEffect = ConstDefaultTableDataValue.TYPE_NULL,
        enemyEffect = ConstDefaultTableDataValue.TYPE_NULL,
        selfFloatText = ConstDefaultTableDataValue.TYPE_NULL,
        enemyFloatText = ConstDefaultTableDataValue.TYPE_NULL,
        isFunctionByBuffLayer = "0",
    };
}
