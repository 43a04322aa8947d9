namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using Dusmere.Game;

/// <summary>One family of keys: a cell begins with one of them, and the key decides the form of the rest.</summary>
internal sealed class Commands(string name, char separator, FormParser parser)
{
    private const string AnyOther = "*";

    private readonly Dictionary<string, (string Notation, Lazy<Form> Form)> keys = [];

    /// <summary>The keys that the game's classes stand for, with the forms that these state, and those of Keys.txt.</summary>
    public static Dictionary<string, Commands> ReadAll(FormParser parser, BuildContext context)
    {
        var families = new Dictionary<string, Commands>();
        var rules = from type in typeof(RuleAttribute).Assembly.GetTypes()
                    from rule in type.GetCustomAttributes<RuleAttribute>(inherit: false)
                    orderby rule.Key
                    select rule;
        foreach (var rule in rules)
        {
            Family(rule.Family, rule.Separator).Add(rule.Key, rule.Form, error => Tell(rule, error));
        }

        foreach (string timing in TimingManager.Keys.Where(key => key != StringExtend.EmptyCell))
        {
            Family("timing").Add(timing, "");
        }

        foreach (var (heading, keys, notation) in FormFile.Read("Keys.txt"))
        {
            foreach (string key in keys.Split(' '))
            {
                Family(heading[0], heading is [_, [var separator]] ? separator : ';').Add(key, notation);
            }
        }

        return families;

        Commands Family(string name, char separator = ';')
        {
            families.TryAdd(name, new Commands(name, separator, parser));
            return families[name];
        }

        void Tell(RuleAttribute rule, string error)
        {
            string attribute = $"(\"{rule.Key}\", \"{rule.Form}\")";
            var file = context.Code.First(file => file.Text.Contains(attribute));
            context.Report.Error(file.PlaceOf(file.Text.IndexOf(attribute, StringComparison.Ordinal)), $"{rule.Key}: {error}");
        }
    }

    /// <summary>Reads the forms of all keys, used or not, so that a slip in one is told at once.</summary>
    public void ReadForms()
    {
        foreach (var (_, form) in keys.Values.Where(key => key.Notation.Length > 0))
        {
            _ = form.Value;
        }
    }

    public Reading Read(string text, TableRow row)
    {
        // A key may have two words: CARD:UP.
        string[] words = text.Split(separator, 3);
        string key = words.Length > 1 && keys.ContainsKey(words[0] + separator + words[1]) ? words[0] + separator + words[1] : words[0];
        if (!keys.TryGetValue(key, out var command))
        {
            return keys.TryGetValue(AnyOther, out var other) ? other.Form.Value(text, row) : new(text, Unknown(key));
        }

        return (command.Notation, text.Length > key.Length) switch
        {
            ("", false) => new(text),
            ("", _) => new(text, $"{key} takes no parameters"),
            (_, false) => new(text, $"{key} needs {command.Notation}"),
            _ => WithKey(command.Form.Value(text[(key.Length + 1)..], row)),
        };

        Reading WithKey(Reading parameters) => new(key + separator + parameters.Text, parameters.Faults.Select(fault => $"{key}: {fault}"));
    }

    // Families name one another, so forms are read when all are known.
    private void Add(string key, string notation, Action<string>? tell = null) => keys.Add(key, (notation, new Lazy<Form>(() =>
    {
        try
        {
            return parser.Parse(notation);
        }
        catch (InvalidDataException e) when (tell != null)
        {
            tell(e.Message);
            return (text, _) => new(text);
        }
    })));

    private string Unknown(string key) => $"there is no {name} \"{key}\"" + Spelling.Choices(key, keys.Keys);
}
