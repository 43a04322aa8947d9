namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>One family of Commands.txt: a cell begins with one of its keys, and the key decides the form of the rest.</summary>
internal sealed class Commands(string name, char separator, FormParser parser)
{
    private const string AnyOther = "*";

    private readonly Dictionary<string, (string Notation, Lazy<Form> Form)> keys = [];

    public static Dictionary<string, Commands> ReadAll(FormParser parser)
    {
        var families = new Dictionary<string, Commands>();
        foreach (var (heading, keys, notation) in FormFile.Read("Commands.txt"))
        {
            families.TryAdd(heading[0], new Commands(heading[0], heading is [_, [var separator]] ? separator : ';', parser));
            foreach (string key in keys.Split(' '))
            {
                families[heading[0]].Add(key, notation);
            }
        }

        return families;
    }

    public Reading Read(string text, TableRow row)
    {
        string[] parts = text.Split(separator, 2);
        if (!keys.TryGetValue(parts[0], out var command))
        {
            return keys.TryGetValue(AnyOther, out var other) ? other.Form.Value(text, row) : new(text, Unknown(parts[0]));
        }

        return (command.Notation, parts) switch
        {
            ("", [_]) => new(text),
            ("", _) => new(text, $"{parts[0]} takes no parameters"),
            (_, [_]) => new(text, $"{parts[0]} needs {command.Notation}"),
            _ => WithKey(command.Form.Value(parts[1], row)),
        };

        Reading WithKey(Reading parameters) => new(parts[0] + separator + parameters.Text, parameters.Faults.Select(fault => $"{parts[0]}: {fault}"));
    }

    // Families name one another, so a form is read when it is first needed.
    private void Add(string key, string notation) => keys.Add(key, (notation, new Lazy<Form>(() => parser.Parse(notation))));

    private string Unknown(string key) => $"there is no {name} \"{key}\"" + Spelling.Choices(key, keys.Keys);
}
