/*
 * Initialize picks Messages.tsv out of the additional files and hands its path and text to
 * Generate. That has MessageSchema parse the text, reports the mistakes, then adds a source for
 * each message and two serializers. Mistakes don't stop it: the sources are added all the same.
 */
namespace Dusmere.Generator;

using System.IO;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

/// <summary>Turns Messages.tsv into one class a message, with straight-line code to read, write and copy it.</summary>
[Generator]
public sealed class MessageGenerator : IIncrementalGenerator
{
    private static readonly DiagnosticDescriptor Mistake =
        new("RECORDS", "A record can't be read", "{0}", "Design", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // Path and text are strings, compared by value, so Generate needn't run again while both
        // stay the same.
        var schemas = context.AdditionalTextsProvider
            .Where(file => Path.GetFileName(file.Path) == "Messages.tsv")
            .Select((file, cancel) => (file.Path, Text: file.GetText(cancel)!.ToString()));
        context.RegisterSourceOutput(schemas, Generate);
    }

    private static void Generate(SourceProductionContext output, (string Path, string Text) file)
    {
        var schema = MessageSchema.Parse(file.Text);
        foreach (var (line, text) in schema.Mistakes)
        {
            var place = new LinePosition(line, 0);
            var location = Location.Create(file.Path, default, new LinePositionSpan(place, place));
            output.ReportDiagnostic(Diagnostic.Create(Mistake, location, text));
        }

        foreach (var message in schema.Messages)
        {
            Add(output, message.Space + "." + message.Path, new MessageWriter().Write(message));
        }

        // A message whose space is neither of these two gets its class but stands in no
        // serializer.
        Add(output, "ConfigSerializer", ModelWriter.Write("ConfigSerializer", "ProtoConfig", schema));
        Add(output, "QellSerializer", ModelWriter.Write("QellSerializer", "QellData", schema));
    }

    private static void Add(SourceProductionContext output, string name, string code) =>
        output.AddSource(name + ".g.cs", SourceText.From(code, Encoding.UTF8));
}
