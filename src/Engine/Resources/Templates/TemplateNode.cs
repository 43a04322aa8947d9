namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>One object of a template on its way from text to live objects.</summary>
internal sealed class TemplateNode(string name, int parent)
{
    public string Name { get; set; } = name;

    public int Parent { get; } = parent;

    /// <summary>The element that makes it; of one made from another template, the outermost.</summary>
    public TemplateElement Element { get; set; } = null!;

    public bool Active { get; set; } = true;

    public string Tag { get; set; } = "";

    public int? Layer { get; set; }

    public TemplatePlacement Placement { get; } = new();

    public List<TemplatePart> Parts { get; } = [];

    /// <summary>The object that takes what is written inside this one where it is used as a template; itself at first.</summary>
    public int Slot { get; set; } = -1;

    /// <summary>Its class does not exist: nothing more is said about what is written for it.</summary>
    public bool IsBroken { get; set; }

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
    /// <summary>
    /// The object at a path below another: exactly there, else the only one that lies somewhere below the names before its own.
    /// -1 for none, -2 for several.
    /// </summary>
    public int Find(int root, string path)
    {
        string[] names = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        int exact = root;
        foreach (string name in names)
        {
            int above = exact;
            exact = above < 0 ? -1 : FindIndex(above + 1, node => node.Name == name && node.Parent == above);
        }

        if (exact >= 0)
        {
            return exact;
        }

        int found = -1;
        for (int i = root + 1; i < Count; i++)
        {
            if (this[i].Name == names[^1] && LiesBelow(i, names, root))
            {
                if (found >= 0)
                {
                    return -2;
                }

                found = i;
            }
        }

        return found;
    }

    private bool LiesBelow(int node, string[] names, int root)
    {
        int open = names.Length - 2;
        int at = this[node].Parent;
        for (; at > root; at = this[at].Parent)
        {
            if (open >= 0 && this[at].Name == names[open])
            {
                open--;
            }
        }

        return at == root && open < 0;
    }
}
