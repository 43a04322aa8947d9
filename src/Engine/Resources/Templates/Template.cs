/*
 * Makes trees of objects from a list of nodes and a list of compiled steps. Copy and Make run
 * Build inside the game loop's own Build, while BuildScene calls it directly. Build works in three
 * passes: objects with their components, then the steps that set members, then sizes taken from
 * content. Nodes and parts refer to one another by index, and a parent must stand before its
 * children in the list.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>A tree of objects written in content, ready to be made any number of times.</summary>
public sealed class Template : ICopySource, IAsset
{
    private readonly Templates templates;
    private readonly List<TemplateNode> nodes;
    private readonly int componentCount;
    private readonly TemplateStep[] steps;
    private readonly Func<Component>[] makers;

    internal Template(Templates templates, string path, List<TemplateNode> nodes, int componentCount, TemplateStep[] steps)
    {
        this.templates = templates;
        this.nodes = nodes;
        this.componentCount = componentCount;
        this.steps = steps;
        Path = path;
        makers = new Func<Component>[componentCount];
        foreach (var node in nodes)
        {
            foreach (var part in node.Parts)
            {
                // Part indexes run through the whole template, not through one node, and are the
                // same as those in the instance's Components.
                makers[part.Index] = ComponentMaker.Of(part.Type);
            }
        }
    }

    public string Path { get; }

    public string Name => nodes[0].Name;

    /// <summary>Makes the objects under a parent or as roots of the scene; all of them exist before the first created-hook runs.</summary>
    public SceneObject Copy(SceneObject? parent = null) => Make(Name + "(Clone)", parent);

    /// <summary>Makes the objects, the first one with a name of its own.</summary>
    public SceneObject Make(string name, SceneObject? parent = null)
    {
        SceneObject? made = null;
        // The first node must yield an object, since its object is the result.
        GameLoop.Current.Build(() => made = Build(name, parent).Objects[0]);
        return made!;
    }

    internal List<TemplateObject> Outline()
    {
        var objects = new List<TemplateObject>();
        foreach (var node in nodes)
        {
            // A negative parent marks a root, so paths look like "/Menu/Title". The parent's path
            // is ready because parents come first.
            string parent = node.Parent < 0 ? "" : objects[node.Parent].Path;
            objects.Add(new TemplateObject($"{parent}/{node.Name}", node.Parts.ConvertAll(static part => part.Type)));
        }

        return objects;
    }

    /// <summary>Makes the objects of a scene: all that stand in it are roots.</summary>
    internal void BuildScene() => Build(Name, null);

    private TemplateInstance Build(string name, SceneObject? parent)
    {
        var instance = new TemplateInstance(templates, nodes.Count, componentCount);
        for (int i = 0; i < nodes.Count; i++)
        {
            // A scene node makes no object and leaves its place empty; its children find null
            // above them and become roots.
            if (!nodes[i].IsScene)
            {
                var node = nodes[i];
                var above = node.Parent < 0 ? parent : instance.Objects[node.Parent];
                instance.Objects[i] = MakeObject(node, i == 0 ? name : node.Name, above, instance);
            }
        }

        // Steps wait until the whole tree exists, so they can refer to objects and components
        // further down.
        foreach (var step in steps)
        {
            try
            {
                step.Set(instance.Components[step.Component], instance);
            }
            catch (Exception failure)
            {
                // A failing step is logged with its place in the template, and the remaining steps
                // still run.
                EngineLog.Error($"{step.File}:{step.Line}: {failure.Message}");
            }
        }

        for (int i = 0; i < nodes.Count; i++)
        {
            (bool width, bool height) = nodes[i].Placement.IsOpen;
            // This comes after the steps because the size depends on what they have set to be
            // shown.
            if ((width || height) && instance.Objects[i]?.Rect is not null)
            {
                instance.Objects[i].Get<IOwnSize>()?.TakeOwnSize(width, height);
            }
        }

        return instance;
    }

    private SceneObject MakeObject(TemplateNode node, string name, SceneObject? above, TemplateInstance instance)
    {
        // A node without a layer takes its parent's, and a root without one gets 0.
        var made = new SceneObject(name, above, node.Active) { Tag = node.Tag, Layer = node.Layer ?? above?.Layer ?? 0 };
        bool isInterface = node.Placement.NeedsRect || above?.Rect is not null;
        foreach (var part in node.Parts)
        {
            isInterface |= typeof(IInterfaceElement).IsAssignableFrom(part.Type);
        }

        // The components' types are examined beforehand so that the placement is applied before
        // any component is added.
        node.Placement.Apply(made, isInterface);
        foreach (var part in node.Parts)
        {
            instance.Components[part.Index] = made.Add(makers[part.Index]());
        }

        return made;
    }
}
