namespace Dusmere.ContentBuilder;

using System.Globalization;
using System.Linq;

/// <summary>Does every row exist that the code itself names?</summary>
internal sealed class RequiredRows : ICheck
{
    private static readonly (string Table, int[] Keys)[] Required =
    [
        ("ChapterConfig", [1]),
        ("exploreSecene", [1, 2, 3, 4, 5]),
        ("Score", [.. Enumerable.Range(1, 28)]),
        ("AdAward", [.. Enumerable.Range(1, 9)]),
        ("Lab", [1, 2, 3, 4]),
        ("ShockScreenCurve", [1]),
        ("Job", [1, 3, 5, 6, 9, 10]),
        ("Buff", [1, 68, 2007, 30700, 30800, 30900, 31100]),
        ("MonsterConfig", [3100120]),
        ("Item", [2000, 10060, 90117, 90118, 90119]),
        ("NewShopItem", [2, 7, 1031, 1036]),
        ("Skill", [10007]),
        ("ExploreSkill", [10010, 10012, 10013, 10014, 10016]),

        // Cards that are shown as examples by the guides, or drawn once to warm up.
        ("NewCard", [29, 107, 112, 151, 182, 15200, 20751, 20752, 20753, 45001]),
    ];

    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var (table, keys) in Required)
        {
            var missing = keys.SelectMany(key => tables.Need(table, key.ToString(CultureInfo.InvariantCulture)));
            context.Report.Errors(tables.PlaceOf(table), "the game needs it, but ", missing);
        }

        // The one row without a key.
        if (tables["DefaultConfigure"].Count == 0)
        {
            context.Report.Error(tables.PlaceOf("DefaultConfigure"), "the game needs its global settings");
        }
    }
}
