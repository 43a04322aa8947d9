/*
 * Builds the source of one serializer as text. Write takes the messages of one space, adds the
 * list types of table rows and, for QellData, the enums, then sorts the names and writes an entry
 * for each.
 */
namespace Dusmere.Generator;

using System;
using System.Linq;
using System.Text;

/// <summary>Writes a serializer: the list of its record types.</summary>
internal static class ModelWriter
{
    /// <summary>
    /// Field.IsEnum knows the same two names, so both places must change together.
    /// </summary>
    private static readonly string[] Enums = { "BattleCalculateStep", "GridType" };

    /// <summary>A type's place in the list, sorted by name without regard to case, is its type key.</summary>
    public static string Write(string name, string space, MessageSchema schema)
    {
        var messages = schema.Messages.Where(message => message.Space == space).ToList();
        // A new type shifts the key of each type sorted after it: B added between A and C moves C
        // one place on. Ordinal comparison keeps the order the same under any culture.
        var types = messages.Select(message => message.Path)
            .Concat(messages.Where(message => message.IsRow).Select(message => message.Name + "List"))
            .Concat(space == "QellData" ? Enums : Enumerable.Empty<string>())
            .OrderBy(type => type, StringComparer.OrdinalIgnoreCase);

        var code = new StringBuilder();
        MessageWriter.Header(code, "Dusmere." + space);
        code.AppendLine($"public sealed class {name} : MessageModel");
        code.AppendLine("{");
        code.AppendLine($"    public {name}() : base(Types)");
        code.AppendLine("    {");
        code.AppendLine("    }");
        code.AppendLine();
        code.AppendLine("    private static readonly MessageType[] Types =");
        code.AppendLine("    [");
        foreach (string? type in types)
        {
            // An enum has null where a class has the lambda that makes a new one.
            code.AppendLine($"        new(typeof({type}), {(Enums.Contains(type) ? "null" : $"() => new {type}()")}),");
        }

        code.AppendLine("    ];");
        code.AppendLine("}");
        return code.ToString();
    }
}
