/*
 * Looks up the symbol behind each name in the code and reports it where a wall forbids it. Watch
 * runs at the start of a compilation, reads the walls and registers the check for names. That
 * check asks Wall.Holds which walls concern the file, then Wall.Bans whether one of them forbids
 * the symbol.
 */
namespace Dusmere.Generator;

using System.Collections.Concurrent;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

/// <summary>Keeps the rooms of one project apart, as its Walls.txt says. Going by folders, it knows every new type by itself.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class WallAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Crossed =
        new(
            "WALL",
            "A wall is crossed",
            "{0} may not use {1}: see Walls.txt",
            "Design",
            DiagnosticSeverity.Error,
            isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Crossed];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(Watch);
    }

    private static void Watch(CompilationStartAnalysisContext start)
    {
        // Without a Walls.txt no check is registered, and nothing is reported.
        if (start.Options.AdditionalFiles.FirstOrDefault(file => Path.GetFileName(file.Path) == "Walls.txt") is not { } plan)
        {
            return;
        }

        // Read yields its walls lazily; without ToArray the text would be parsed again for each
        // file.
        var walls = Wall.Read(plan.GetText()?.ToString() ?? "", Path.GetDirectoryName(plan.Path)).ToArray();
        // Keeps the walls of a file, so that they aren't sought again for each name. Checks run at
        // the same time, hence the concurrent dictionary.
        var wallsAround = new ConcurrentDictionary<SyntaxTree, Wall[]>();
        start.RegisterSyntaxNodeAction(
            name =>
            {
                var around = wallsAround.GetOrAdd(name.Node.SyntaxTree, file => walls.Where(wall => wall.Holds(file)).ToArray());
                // The cheap test stands first: a file behind no wall never asks the semantic model
                // for symbols.
                if (around.Length > 0
                    && name.SemanticModel.GetSymbolInfo(name.Node).Symbol is { } symbol and not (ILocalSymbol or IParameterSymbol)
                    && around.FirstOrDefault(wall => wall.Bans(symbol)) is { } crossed)
                {
                    // A name gets one error, for the first wall that bans it, even if others do
                    // too.
                    name.ReportDiagnostic(Diagnostic.Create(Crossed, name.Node.GetLocation(), crossed.Name, symbol.Name));
                }
            },
            SyntaxKind.IdentifierName,
            SyntaxKind.GenericName);
    }
}
