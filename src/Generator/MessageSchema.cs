namespace Dusmere.Generator;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;

/// <summary>
/// The messages of Messages.tsv: one line a field, "message, number, field, type", and what it holds where its name doesn't say.
/// </summary>
internal sealed class MessageSchema
{
    private static readonly Regex Cells = new(@"^(\w+\.[\w.]+)\s+(\w+)\s+(\w+)\s+((?:repeated )?[\w.]+)\s*(.*)$");

    public List<Message> Messages { get; } = new();

    /// <summary>
    /// What is wrong with the file, by line from 0. Its fields are members all the same wherever they can be guessed: else every
    /// use of one would be an error too.
    /// </summary>
    public List<(int Line, string Text)> Mistakes { get; } = new();

    public static MessageSchema Parse(string text)
    {
        var schema = new MessageSchema();
        var byName = new Dictionary<string, Message>();
        string[] lines = text.Replace("\r", "").Split('\n');
        for (int i = 1; i < lines.Length; i++)
        {
            if (lines[i].Length == 0)
            {
                continue;
            }

            var cells = Cells.Match(lines[i]).Groups;
            string[] tabbed = lines[i].Split('\t');
            bool isNumbered = int.TryParse(cells[2].Value, out int number);
            if (tabbed.Length is not (4 or 5) || tabbed[3] != cells[4].Value || !isNumbered)
            {
                schema.Mistakes.Add(
                    (i, "a line has 4 or 5 cells with a tab between them: record, number, field, type, and what the field holds"));
                if (!cells[0].Success)
                {
                    continue;
                }
            }

            string name = cells[1].Value;
            if (!byName.TryGetValue(name, out var message))
            {
                byName[name] = message = new Message(name);
                schema.Messages.Add(message);
            }

            var field = new Field(i, number, cells[3].Value, cells[4].Value, cells[5].Value) { IsStored = isNumbered };
            if (message.Fields.Find(other => other.Name == field.Name) is { } namesake)
            {
                schema.Mistakes.Add((i, $"{name} has a field {field.Name} already, in line {namesake.Line + 1}"));
                continue;
            }

            if (message.Fields.Find(other => other.Number == field.Number) is { } rival)
            {
                schema.Mistakes.Add((i, $"{name} has the number {field.Number} already, in line {rival.Line + 1}"));
                field.IsStored = false;
            }

            message.Fields.Add(field);
        }

        foreach (var message in schema.Messages)
        {
            foreach (var field in message.Fields.Where(field => field.IsMessage && !byName.ContainsKey(message.Space + "." + field.Type)))
            {
                schema.Mistakes.Add((field.Line, $"there is no type \"{field.Type}\": "
                    + "write int32, int64, float, string or a record, and \"repeated\" before it for a list"));
                field.IsStored = false;
            }
        }

        return schema;
    }
}

/// <summary>A record such as "QellData.GridData.Chest".</summary>
internal sealed class Message
{
    public Message(string fullName)
    {
        string[] parts = fullName.Split('.');
        Space = parts[0];
        Outer = parts.Length > 2 ? parts[1] : null;
        Name = parts[parts.Length - 1];
    }

    public string Space { get; }
    public string? Outer { get; }
    public string Name { get; }
    public string Path => Outer == null ? Name : Outer + "." + Name;
    public List<Field> Fields { get; } = new();

    public IEnumerable<Field> Stored => Fields.Where(member => member.IsStored);

    /// <summary>Table rows have their columns from 101 on; anything else is only a part of one.</summary>
    public bool IsRow => Space == "ProtoConfig" && Fields.Any(f => f.Number > 100);
}

internal sealed class Field
{
    private const string Repeated = "repeated ";

    public Field(int line, int number, string name, string type, string meaning)
    {
        Line = line;
        Meaning = meaning;
        Number = number;
        Name = name;
        IsList = type.StartsWith(Repeated, StringComparison.Ordinal);
        Type = IsList ? type.Substring(Repeated.Length) : type;
    }

    /// <summary>Where it stands in the file, from 0.</summary>
    public int Line { get; }

    /// <summary>What it holds; blank when its name says it.</summary>
    public string Meaning { get; }

    /// <summary>False when the line is at fault: then it is a member, and nothing more.</summary>
    public bool IsStored { get; set; } = true;

    public int Number { get; }
    public string Name { get; }
    public string Type { get; }
    public bool IsList { get; }
    public bool IsEnum => Type is "GridType" or "BattleCalculateStep";
    public bool IsMessage => !IsEnum && Type is not ("int32" or "int64" or "float" or "string");

    public string ElementType => Type switch { "int32" => "int", "int64" => "long", _ => Type };

    /// <summary>The part of the reader's and writer's method names that tells the value kind.</summary>
    public string Kind => Type switch
    {
        "int32" => "Int32",
        "int64" => "Int64",
        "float" => "Float",
        "string" => "String",
        _ => "Message",
    };
}
