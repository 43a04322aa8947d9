namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>One object of a template on its way from text to live objects.</summary>
internal sealed class TemplateNode(string name, int parent)
{
    public string Name { get; set; } = name;

    public int Parent { get; } = parent;

    public bool Active { get; set; } = true;

    public string Tag { get; set; } = "";

    public int? Layer { get; set; }

    public TemplatePlacement Placement { get; } = new();

    public List<TemplatePart> Parts { get; } = [];

    /// <summary>The object that takes what is written inside this one where it is used as a template; itself at first.</summary>
    public int Slot { get; set; } = -1;

    /// <summary>A scene has no object of its own around its objects.</summary>
    public bool IsScene { get; init; }
}

/// <summary>One component of a template's object, with what is written for its members.</summary>
internal sealed class TemplatePart(Type type, int index, int node)
{
    public Type Type { get; } = type;

    /// <summary>Number among all components of the template.</summary>
    public int Index { get; } = index;

    public int Node { get; } = node;

    public Dictionary<Member, (TemplateValue Value, int Root)> Values { get; } = [];

    public List<(Member Member, TemplateElement Element, int Root)> Records { get; } = [];
}

internal sealed class TemplateNodeList : List<TemplateNode>
{
    /// <summary>The object at a path below another: exactly there, else the only one of its name further down. -1 for none, -2 for several.</summary>
    public int Find(int root, string path)
    {
        string[] names = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        if (names.Length == 0)
        {
            return root;
        }

        if (Walk(root, names) is >= 0 and int exact)
        {
            return exact;
        }

        int found = -1;
        for (int i = root + 1; i < Count; i++)
        {
            if (this[i].Name == names[0] && IsBelow(i, root) && Walk(i, names.AsSpan(1)) is >= 0 and int match)
            {
                if (found >= 0)
                {
                    return -2;
                }

                found = match;
            }
        }

        return found;
    }

    private int Walk(int from, ReadOnlySpan<string> names)
    {
        int at = from;
        foreach (string name in names)
        {
            at = FindIndex(at + 1, node => node.Name == name && node.Parent == at);
            if (at < 0)
            {
                return -1;
            }
        }

        return at;
    }

    private bool IsBelow(int node, int root)
    {
        while (node > root)
        {
            node = this[node].Parent;
        }

        return node == root;
    }
}
