namespace Dusmere.Generator;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The messages of Messages.tsv: one line a field, "message, number, field, type".</summary>
internal sealed class MessageSchema
{
    public List<Message> Messages { get; } = new();

    public static MessageSchema Parse(string text)
    {
        var schema = new MessageSchema();
        var byName = new Dictionary<string, Message>();
        foreach (string? line in text.Split('\n').Skip(1).Select(line => line.TrimEnd('\r')).Where(line => line.Length > 0))
        {
            string[] cells = line.Split('\t');
            if (!byName.TryGetValue(cells[0], out var message))
            {
                byName[cells[0]] = message = new Message(cells[0]);
                schema.Messages.Add(message);
            }
            message.Fields.Add(new Field(int.Parse(cells[1]), cells[2], cells[3]));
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

    /// <summary>Table rows have their columns from 101 on; anything else is only a part of one.</summary>
    public bool IsRow => Space == "ProtoConfig" && Fields.Any(f => f.Number > 100);
}

internal sealed class Field
{
    private const string Repeated = "repeated ";

    public Field(int number, string name, string type)
    {
        Number = number;
        Name = name;
        IsList = type.StartsWith(Repeated, StringComparison.Ordinal);
        Type = IsList ? type.Substring(Repeated.Length) : type;
    }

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
