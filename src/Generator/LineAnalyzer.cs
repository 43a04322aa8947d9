/*
 * Checks each syntax tree by itself: Initialize registers Measure, which asks for the limit that
 * holds for that very file, so folders may differ. No state passes between calls, which lets them
 * run at the same time.
 */
namespace Dusmere.Generator;

using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

/// <summary>No line is longer than "max_line_length" in .editorconfig allows. Editors only draw a ruler there.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class LineAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor TooLong = new(
        "LINE",
        "A line is too long",
        "The line has {0} signs, and {1} are the most: break it where a reader would pause",
        "Style",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [TooLong];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterSyntaxTreeAction(Measure);
    }

    private static void Measure(SyntaxTreeAnalysisContext file)
    {
        var style = file.Options.AnalyzerConfigOptionsProvider.GetOptions(file.Tree);
        // Where the limit is missing or no whole number, such as "off", the file goes unmeasured.
        if (!style.TryGetValue("max_line_length", out string? written) || !int.TryParse(written, out int most))
        {
            return;
        }

        // The span leaves out the line break: at a limit of 140, a line of 140 signs passes and
        // one of 141 is reported.
        foreach (var line in file.Tree.GetText(file.CancellationToken).Lines.Where(line => line.Span.Length > most))
        {
            file.ReportDiagnostic(Diagnostic.Create(TooLong, Location.Create(file.Tree, line.Span), line.Span.Length, most));
        }
    }
}
