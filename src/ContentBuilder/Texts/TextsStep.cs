/*
 * Builds the simplified texts first, since they decide which keys exist and in what order; the
 * traditional file is then made from the same keys. Both languages pass through TextNumbers.Fill
 * before they are written.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

/// <summary>Writes one file of texts a language. The traditional texts follow from the simplified ones unless written by hand.</summary>
internal sealed class TextsStep : BuildStep
{
    /// <summary>
    /// TablesStep has the text numbers written, and their file is among the inputs here.
    /// </summary>
    public override IEnumerable<Type> After => [typeof(TablesStep)];

    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Language").Append(TextNumbers.FileIn(context));

    public override void Run(BuildContext context)
    {
        var texts = TextNumbers.Fill(Read(context, "zh-CN"), context);
        Write(context, "zh-CN", texts.Select(text => (text.Key, text.Value.Text)));

        var traditional = new Traditional(context.Files("Language", "traditional.txt").SelectMany(File.ReadLines));
        var ownTexts = TextNumbers.Fill(Read(context, "zh-TR"), context);
        // The output below goes by the simplified keys, so a traditional text without a partner
        // would be dropped silently if it weren't told here.
        foreach (var (key, entry) in ownTexts.Where(text => !texts.ContainsKey(text.Key)))
        {
            context.Report.Error(entry.Place, $"there is no simplified text \"{key}\"" + Spelling.Hint(key, texts.Keys));
        }

        Write(context, "zh-TR", texts.Select(text =>
            (text.Key, ownTexts.TryGetValue(text.Key, out var own) ? own.Text : traditional.Convert(text.Value.Text))));
    }

    public static Dictionary<string, TextEntry> Read(BuildContext context, string language)
    {
        var texts = new Dictionary<string, TextEntry>();
        foreach (string file in context.Files("Language/" + language, "*.txt"))
        {
            TextFile.Read(file, texts, context.Report);
        }

        return texts;
    }

    private static void Write(BuildContext context, string language, IEnumerable<(string Key, string Text)> texts)
    {
        var lines = new StringBuilder();
        foreach (var (key, text) in texts)
        {
            // Texts go out as they were authored, with a \n still as two signs. The closing
            // semicolon sets this form apart from the authored one, which TextFile.Read would
            // refuse with it.
            lines.Append(key).Append(" = \"").Append(text).Append("\";\n");
        }

        context.Write($"Language/{language}.txt", Encoding.UTF8.GetBytes(lines.ToString()));
    }
}
