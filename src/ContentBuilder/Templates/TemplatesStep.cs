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
            .Concat(context.Files("Figures")).Concat(new MaterialsStep().Inputs(context));

    public override void Run(BuildContext context)
    {
        using var game = new GameContext();
        using GameContext.Scope scope = game.Enter();
        EngineConsole.Current.OutputEnabled = false;
        Resources.Current.Root = context.Output;
        AddSpritesByName(context);
        Templates templates = Templates.Current;
        templates.AddClasses(typeof(Game.GameStart).Assembly);
        var files = context.Files("Templates", "*.xml").Concat(context.Files("Scenes", "*.xml")).ToDictionary(
            file => Path.ChangeExtension(Path.GetRelativePath(context.Content, file), null).Replace('\\', '/'), StringComparer.OrdinalIgnoreCase);
        templates.Read = path => files.TryGetValue(path, out string? file) ? new TemplateFile(file, File.ReadAllText(file)) : null;

        // A fault in a template that others use is told once, not again for each of them.
        var told = new HashSet<TemplateProblem>();
        foreach ((string path, string file) in files)
        {
            string text = File.ReadAllText(file);
            foreach (TemplateProblem problem in templates.Check(new TemplateFile(file, text)).Where(told.Add))
            {
                context.Report.Error(new Place(problem.File, problem.Line), problem.Message);
            }

            context.Write(path + ".xml", System.Text.Encoding.UTF8.GetBytes(text));
        }
    }

    /// <summary>Only their names matter here, and unpacking the real pictures would take seconds.</summary>
    private static void AddSpritesByName(BuildContext context)
    {
        SpriteSets.Current.Folder = Path.Combine(context.Output, "NoPictures");
        SKImage dot = SKImage.Create(new SKImageInfo(1, 1));
        foreach (string index in Sets(context))
        {
            foreach (string line in File.ReadLines(index))
            {
                SpriteSets.Current.Add(Path.GetFileNameWithoutExtension(index), new Sprite(line.Split('\t')[0], dot, SKRect.Create(1, 1), 1, 1));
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
