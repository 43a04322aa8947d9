namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>
/// The colours and styles that templates call by name: <c>color="$red-dark"</c>, <c>style="title"</c>. They come from two
/// files of the content: the palette of the pictures, and the interface's own list.
/// </summary>
public sealed class Styles
{
    public const string Attribute = "style";

    private readonly Dictionary<string, Color> colours = new(StringComparer.Ordinal);
    private readonly Dictionary<string, List<TemplateValue>> styles = new(StringComparer.Ordinal);
    private readonly List<TemplateProblem> problems = [];

    public Styles()
    {
        foreach (string path in (ReadOnlySpan<string>)["Palette", "Styles"])
        {
            if (Templates.Current.Read(path) is { } file && TemplateElement.Parse(file, problems) is { } root)
            {
                root.Children.ForEach(Add);
            }
        }
    }

    public static Styles Current => GameContext.Current.Get<Styles>();

    /// <summary>What is wrong in the files: for tools that check content.</summary>
    public IReadOnlyList<TemplateProblem> Problems => problems;

    /// <summary>A colour by its name, "red-dark"; a number behind it says how much it covers, "night 0.8".</summary>
    public Color Colour(string name)
    {
        int space = name.IndexOf(' ', StringComparison.Ordinal);
        if (space >= 0)
        {
            return float.TryParse(name.AsSpan(space), CultureInfo.InvariantCulture, out float alpha) && alpha is >= 0 and <= 1
                ? Colour(name[..space]).WithAlpha(alpha)
                : throw new FormatException($"\"{name}\": behind a colour's name stands a number from 0 to 1.");
        }

        return colours.TryGetValue(name, out var colour)
            ? colour
            : throw new FormatException($"There is no colour \"${name}\" in the palette or in Styles.xml.");
    }

    /// <summary>The attributes that a style stands for.</summary>
    internal List<TemplateValue> Style(string name) =>
        styles.GetValueOrDefault(name)
        ?? throw new FormatException($"There is no style \"{name}\". There are: {string.Join(", ", styles.Keys)}.");

    private void Add(TemplateElement element)
    {
        try
        {
            bool isNew = (element.Name, element.Find("name")?.Text, element.Find("value")?.Text) switch
            {
                ("colour", { } name, { } value) => colours.TryAdd(name, value.StartsWith('$') ? Colour(value[1..]) : Color.Parse(value)),
                (Attribute, { } name, _) => styles.TryAdd(name, element.Attributes.FindAll(static value => value.Name != "name")),
                _ => throw new FormatException("Write a colour with name and value, or a style with a name."),
            };
            if (!isNew)
            {
                throw new FormatException("This name is taken.");
            }
        }
        catch (FormatException failure)
        {
            problems.Add(new TemplateProblem(element.File, element.Line, failure.Message));
        }
    }
}
