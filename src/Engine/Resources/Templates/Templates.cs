namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;

/// <summary>
/// The templates of a game, by path without regard to case ("UI/Prefab/UISetting"). Each is read once. How they are
/// written stands in docs/templates.md.
/// </summary>
public sealed class Templates
{
    private readonly Dictionary<string, Template?> known = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, TemplateElement?> parsed = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Type?> classes = new(StringComparer.Ordinal);
    private readonly Dictionary<Type, Delegate> assets = [];

    public Templates()
    {
        AddClasses(typeof(Component).Assembly);
        AddAssets(Find);
        AddAssets(Materials.Current.Find);
        AddAssets(FindSprite);
        AddAssets(static name => Figures.Current.Find(name));
    }

    public static Templates Current => GameContext.Current.Get<Templates>();

    /// <summary>
    /// Gives a file by path ("Templates/UI/UISetting", "Scenes/Camp"), or none; from the game's resources when nothing else is set.
    /// </summary>
    public Func<string, TemplateFile?> Read { get; set; } = static path =>
        Resources.Current.FindFile(path) is { } file ? new TemplateFile(file, File.ReadAllText(file)) : null;

    /// <summary>Lets templates use the component classes of an assembly by their short names.</summary>
    public void AddClasses(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (typeof(Component).IsAssignableFrom(type)
                && !type.IsAbstract && !type.IsGenericTypeDefinition && !type.IsNested
                && type.GetConstructor(Type.EmptyTypes) is not null)
            {
                // Two classes of one name: neither can be meant by it.
                classes[type.Name] = classes.ContainsKey(type.Name) && classes[type.Name] != type ? null : type;
            }
        }
    }

    /// <summary>Lets a worker look at the members of all classes, which the first template that names one would have to wait for.</summary>
    public void StudyClasses()
    {
        Type[] all = [.. classes.Values.OfType<Type>()];
        GameContext.Current.Get<WorkerPool>().Start(() => Array.ForEach(all, static type => MemberSet.Of(type)));
    }

    /// <summary>Says how things of one class are found by the names that templates write.</summary>
    public void AddAssets<T>(Func<string, T?> find) where T : class, IAsset => assets[typeof(T)] = find;

    /// <summary>The template at a path; a missing one is logged and gives none.</summary>
    public Template? Find(string path)
    {
        if (known.TryGetValue(path, out var found))
        {
            return found;
        }

        if (Parse(path) is not { } root)
        {
            EngineLog.Error($"There is no template \"{path}\".");
        }
        else
        {
            found = Compile(path, root);
        }

        known[path] = found;
        return found;
    }

    /// <summary>
    /// Finds a template and hands it over in a later frame: none when it is missing, or no call at all if that is wished.
    /// </summary>
    public void FindLater(string path, Action<Template?> whenDone, bool tellsMissing = true) => GameLoop.Current.Tweens.Delay(0, () =>
    {
        var found = Find(path);
        if (found is not null || tellsMissing)
        {
            whenDone(found);
        }
    });

    /// <summary>All templates in a folder and below it, in order of their names.</summary>
    public IEnumerable<Template> FindAll(string folder)
    {
        foreach (string path in Resources.Current.List("Templates/" + folder))
        {
            if (Find(path["Templates/".Length..]) is { } found)
            {
                yield return found;
            }
        }
    }

    /// <summary>The steps that make the objects of a scene; none when there is no such scene.</summary>
    public Action? FindScene(string name)
    {
        if (Read("Scenes/" + name) is not { } file)
        {
            return null;
        }

        var problems = new List<TemplateProblem>();
        var root = TemplateElement.Parse(file, problems);
        var scene = root is null ? null : new TemplateCompiler(this, problems, isCheck: false).Compile(name, root);
        Report(problems);
        return scene is null ? null : scene.BuildScene;
    }

    /// <summary>Everything that is wrong in the file of a template or scene: for tools that check content.</summary>
    public IReadOnlyList<TemplateProblem> Check(TemplateFile file) => Check(file, out _);

    /// <summary>The same, and the objects that the file would make.</summary>
    public IReadOnlyList<TemplateProblem> Check(TemplateFile file, out IReadOnlyList<TemplateObject> objects)
    {
        var problems = new List<TemplateProblem>();
        objects = TemplateElement.Parse(file, problems) is { } root
            ? new TemplateCompiler(this, problems, isCheck: true).Compile(file.Name, root).Outline()
            : [];
        return problems;
    }

    /// <summary>Forgets what was read: live objects stay, the next use reads anew.</summary>
    public void Clear()
    {
        known.Clear();
        parsed.Clear();
    }

    internal Type? FindClass(string name) => classes.GetValueOrDefault(name);

    internal Func<string, T?>? Assets<T>() where T : class, IAsset => (Func<string, T?>?)assets.GetValueOrDefault(typeof(T));

    internal TemplateElement? Parse(string path)
    {
        if (!parsed.TryGetValue(path, out var root))
        {
            var problems = new List<TemplateProblem>();
            root = Read("Templates/" + path) is { } file ? TemplateElement.Parse(file, problems) : null;
            Report(problems);
            parsed[path] = root;
        }

        return root;
    }

    /// <summary>"Common/Panel" is the sprite "Panel" of the set "Common".</summary>
    private static Sprite? FindSprite(string name)
    {
        int slash = name.LastIndexOf('/');
        return slash < 0 ? null : SpriteSets.Current.Get(name[..slash], name[(slash + 1)..]);
    }

    private static void Report(List<TemplateProblem> problems)
    {
        foreach (var problem in problems)
        {
            EngineLog.Error(problem.ToString());
        }
    }

    private Template Compile(string path, TemplateElement root)
    {
        var problems = new List<TemplateProblem>();
        var made = new TemplateCompiler(this, problems, isCheck: false).Compile(path, root);
        Report(problems);
        return made;
    }
}
