/*
 * Turns the references written in a template's texts into node indexes, component indexes and
 * bound calls while the template is compiled. Objects are sought in the compiler's node list from
 * the root, and components and methods among the parts of the nodes found. The scope also carries
 * the node and part that the text belongs to, from which a method without a place is sought
 * outwards. A text that fits nothing ends in a FormatException.
 */
namespace Dusmere.Engine;

using System;

/// <summary>What a text in a template can refer to: the objects of the template in which it is written.</summary>
internal sealed class TemplateScope(TemplateCompiler? compiler, int root, int node, TemplatePart? part)
{
    /// <summary>For texts that refer to nothing.</summary>
    public static readonly TemplateScope None = new(null, 0, 0, null);

    /// <summary>The object of "@path": relative to the template's root, or any one object of that name in it.</summary>
    public int FindObject(string text)
    {
        if (!text.StartsWith('@'))
        {
            throw new FormatException($"\"{text}\" must be the place of an object, such as \"@Panel/Title\".");
        }

        return Nodes.Find(root, text[1..]) switch
        {
            >= 0 and int found => found,
            -1 => throw new FormatException($"There is no object \"{text}\"."),
            _ => throw new FormatException($"There is more than one object \"{text}\": write its whole path."),
        };
    }

    /// <summary>
    /// The first part that fits wins, and a base class or interface fits too. The result is the
    /// part's index among the components of the whole instance, not its place within the object.
    /// </summary>
    public int FindComponent(string text, Type type)
    {
        int found = FindObject(text);
        return Nodes[found].Parts.Find(p => type.IsAssignableFrom(p.Type))?.Index
            ?? throw new FormatException($"\"{text}\" has no {type.Name}.");
    }

    /// <summary>
    /// The method that an event calls: "@Place.Method" of that object, "Method" of the nearest object around the event that has it.
    /// </summary>
    public TemplateCall FindMethod(string text, Type? valueType)
    {
        string name = text;
        string? argument = null;
        int bracket = text.IndexOf('(', StringComparison.Ordinal);
        if (bracket >= 0 && text.EndsWith(')'))
        {
            name = text[..bracket];
            argument = text[(bracket + 1)..^1];
            argument = argument.Length == 0 ? null : argument;
        }

        if (name.StartsWith('@'))
        {
            int dot = name.LastIndexOf('.');
            if (dot < 0)
            {
                throw new FormatException($"\"{text}\" names no method, such as \"@Panel.Show\".");
            }

            return Bind(FindObject(name[..dot]), name[(dot + 1)..], argument, valueType, withObject: true)
                ?? throw new FormatException($"There is no method \"{text}\" that fits.");
        }

        // Climbs from the event's object to the root and no further. Methods of SceneObject itself
        // are left out here: they need the "@" form.
        for (int at = node; at >= 0; at = at == root ? -1 : Nodes[at].Parent)
        {
            if (Bind(at, name, argument, valueType, withObject: false) is { } call)
            {
                return call;
            }
        }

        throw new FormatException($"No object around it has a public method \"{text}\" that fits.");
    }

    /// <summary>
    /// Parses the template or takes it from the cache, but does not compile it, so templates may
    /// name each other.
    /// </summary>
    public void NeedTemplate(string path)
    {
        if (Compiler.Templates.Parse(path) is null)
        {
            throw new FormatException($"There is no template \"{path}\".");
        }
    }

    public void NeedAsset<T>(string name) where T : class, IAsset
    {
        // Names are looked up only in a check. An empty name, or a class without a registered
        // finder, passes.
        if (Compiler.IsCheck && name.Length > 0 && Compiler.Templates.Assets<T>() is { } find && find(name) is null)
        {
            throw new FormatException($"There is no {typeof(T).Name} \"{name}\".");
        }
    }

    private TemplateCompiler Compiler => compiler ?? throw new FormatException("Nothing can be referred to here.");

    private TemplateNodeList Nodes => Compiler.Nodes;

    /// <summary>
    /// Components come before the object's own methods, and the scope's own part is skipped.
    /// IsObject tells whether the index in the result counts objects or components.
    /// </summary>
    private TemplateCall? Bind(int at, string name, string? argument, Type? valueType, bool withObject)
    {
        foreach (var candidate in Nodes[at].Parts)
        {
            if (candidate != part && TemplateCall.Bind(candidate.Type, name, argument, valueType) is { } call)
            {
                return new TemplateCall(IsObject: false, candidate.Index, call);
            }
        }

        return withObject && TemplateCall.Bind(typeof(SceneObject), name, argument, valueType) is { } own
            ? new TemplateCall(IsObject: true, at, own)
            : null;
    }
}
