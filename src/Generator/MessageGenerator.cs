namespace Dusmere.Generator;

using System;
using System.IO;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

/// <summary>Turns Messages.tsv into one class a message, with straight-line code to read, write and copy it.</summary>
[Generator]
public sealed class MessageGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var schemas = context.AdditionalTextsProvider
            .Where(file => Path.GetFileName(file.Path) == "Messages.tsv")
            .Select((file, cancel) => file.GetText(cancel)!.ToString());
        context.RegisterSourceOutput(schemas, Generate);
    }

    private static void Generate(SourceProductionContext output, string text)
    {
        var schema = MessageSchema.Parse(text);
        foreach (var message in schema.Messages)
        {
            Add(output, message.Space + "." + message.Path, new MessageWriter().Write(message));
        }
        Add(output, "ConfigSerializer", ModelWriter.Write("ConfigSerializer", "ProtoConfig", schema));
        Add(output, "QellSerializer", ModelWriter.Write("QellSerializer", "QellData", schema));
    }

    private static void Add(SourceProductionContext output, string name, string code) =>
        output.AddSource(name + ".g.cs", SourceText.From(code, Encoding.UTF8));
}
