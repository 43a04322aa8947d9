namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>The lists of an intention row as texts, for logs and inspectors.</summary>
public static partial class IntentionExtern
{
    public static string ConditionsStr(this Intention row) =>
        EachAfter('|', row.conditions.Select(condition => EachAfter(';', condition.conditionParams)));

    private static string EachAfter(char mark, IEnumerable<string> texts) => string.Concat(texts.Select(text => mark + text));
}
