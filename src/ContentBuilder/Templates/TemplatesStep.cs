namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using SkiaSharp;

/// <summary>Checks every template and scene against the classes of the game, and copies them as they are.</summary>
internal sealed class TemplatesStep : BuildStep
{
    public override IEnumerable<Type> After => [typeof(Art.SpritesStep), typeof(FiguresStep), typeof(MaterialsStep)];

    public override IEnumerable<string> Inputs(BuildContext context) =>
        context.Files("Templates", "*.xml").Concat(context.Files("Scenes", "*.xml")).Concat(Sets(context))
            .Concat(context.Files("Figures")).Concat(new MaterialsStep().Inputs(context)).Concat(StyleFiles.Inputs(context));

    public override void Run(BuildContext context)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        EngineConsole.Current.OutputEnabled = false;
        Resources.Current.Root = context.Output;
        AddSpritesByName(context);
        var templates = Templates.Current;
        templates.AddClasses(typeof(Game.GameStart).Assembly);
        var files = context.Files("Templates", "*.xml").Concat(context.Files("Scenes", "*.xml")).ToDictionary(
            file => Path.ChangeExtension(Path.GetRelativePath(context.Content, file), null).Replace('\\', '/'),
            file => new TemplateFile(file, File.ReadAllText(file)),
            StringComparer.OrdinalIgnoreCase);
        var all = new Dictionary<string, TemplateFile>(
            [.. files, .. StyleFiles.Read(context).ToDictionary()], StringComparer.OrdinalIgnoreCase);
        templates.Read = all.GetValueOrDefault;

        var pieces = Pieces(context);
        var problems = new List<TemplateProblem>();
        var outlines = new Dictionary<string, IReadOnlyList<TemplateObject>>();
        foreach ((string path, var file) in files)
        {
            problems.AddRange(templates.Check(file, out var objects).Where(problem => !(problem.IsUnbound && pieces.Contains(path))));
            outlines[path] = objects;
        }

        new ChildPaths(context, outlines).Check();

        // A fault in a template that others use is told once, not again for each of them.
        foreach (var problem in problems.Concat(Styles.Current.Problems).Distinct())
        {
            context.Report.Error(new Place(problem.File, problem.Line), problem.Message);
        }

        foreach ((string path, var file) in all)
        {
            context.Write(path + ".xml", System.Text.Encoding.UTF8.GetBytes(file.Text));
        }
    }

    /// <summary>
    /// The templates that others are made from, and may leave bindings to them. Those of windows are complete by themselves.
    /// </summary>
    private static HashSet<string> Pieces(BuildContext context) => context.Elements("Templates").Concat(context.Elements("Scenes"))
        .Select(found => "Templates/" + found.Element.Name.LocalName.Replace('.', '/'))
        .Where(path => !path.StartsWith("Templates/UI/Prefab/", StringComparison.OrdinalIgnoreCase))
        .ToHashSet(StringComparer.OrdinalIgnoreCase);

    /// <summary>Only their names matter here, and unpacking the real pictures would take seconds.</summary>
    private static void AddSpritesByName(BuildContext context)
    {
        SpriteSets.Current.Folder = Path.Combine(context.Output, "NoPictures");
        var dot = SKImage.Create(new SKImageInfo(1, 1));
        foreach (string index in Sets(context))
        {
            foreach (string line in File.ReadLines(index))
            {
                SpriteSets.Current.Add(
                    Path.GetFileNameWithoutExtension(index),
                    new Sprite(line.Split('\t')[0], dot, SKRect.Create(1, 1), 1, 1));
            }
        }
    }

    /// <summary>The sprites' lists of names: a picture that is gone is missing in the templates.</summary>
    private static IEnumerable<string> Sets(BuildContext context)
    {
        string folder = Path.Combine(context.Output, "Sprites");
        return Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal) : [];
    }
}
