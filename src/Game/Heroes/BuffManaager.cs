namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>Reads the cells of runes and star levels that raise a hero's start values or grant skills.</summary>
public static partial class BuffManaager
{
    private const int SkillField = 2;

    private static readonly string[] Names = ["maxHp", "maxMana", "maxAp", "CardDraw", "addGold", "maxDizziness", "copyCard"];

    /// <summary>The sum of all entries of that kind, such as "maxHp;10".</summary>
    public static int ParseJobIncrement(string? content, JobIncrementKind crement)
    {
        int sum = 0;
        foreach (string entry in content.ToParaList('|'))
        {
            var fields = entry.ToParaList(';');
            if (fields.Count == 2 && fields[0] == Names[(int)crement])
            {
                sum += fields[1].ToInt();
            }
        }

        return sum;
    }

    /// <summary>The skill that an entry of three or more fields grants.</summary>
    public static SkillData? ParseSkillData(string content) =>
        content.ToParaList(';') is { Count: > SkillField } fields ? new SkillData { id = fields[SkillField].ToInt() } : null;

    public static List<SkillData> ParseSkillDataList(string? content) =>
        [.. content.ToParaList('|').Select(ParseSkillData).OfType<SkillData>()];
}
