/*
 * Compiles one template in two passes. AddObject first walks the elements and fills Nodes, going
 * through AddTemplate for templates used inside; text for component members is only stored in the
 * parts of each node. AddSteps then compiles that text into setters, when the list of nodes is
 * complete for the scopes. A used template is expanded before the attributes of the element that
 * uses it are applied, so what is written outside replaces what is written inside. Note turns a
 * FormatException into a problem, and the work goes on with the next piece.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>
/// Turns the elements of a template, and of the templates used in it, into a flat list of objects and a list of steps
/// that set their members. Everything wrong is noted with its place, and left out.
/// </summary>
internal sealed class TemplateCompiler(Templates templates, List<TemplateProblem> problems, bool isCheck)
{
    /// <summary>
    /// Paths of the templates being expanded right now; AddTemplate searches it to stop a template
    /// that contains itself.
    /// </summary>
    private readonly Stack<string> open = new();
    private int partCount;

    public Templates Templates { get; } = templates;

    /// <summary>A check also looks whether everything that is named exists.</summary>
    public bool IsCheck { get; } = isCheck;

    public TemplateNodeList Nodes { get; } = [];

    /// <summary>
    /// Fills Nodes, partCount and open without emptying them afterwards, so another template needs
    /// a new compiler.
    /// </summary>
    public Template Compile(string path, TemplateElement root)
    {
        open.Push(path);
        AddObject(root, -1, -1, System.IO.Path.GetFileNameWithoutExtension(root.File));
        var steps = new List<TemplateStep>();
        foreach (var node in Nodes)
        {
            foreach (var part in node.Parts)
            {
                AddSteps(part, steps);
                NoteUnbound(part, root.File);
            }
        }

        // Members are set in the order of their class; events are wired last, so that setting a member calls nobody yet.
        steps.Sort(static (a, b) => a.Rank.CompareTo(b.Rank));
        return new Template(Templates, path, Nodes, partCount, [.. steps]);
    }

    /// <summary>
    /// Returns the index of the element's object in Nodes, or -1 if its template cannot be used;
    /// its children are then dropped too. A parent is added before its children and so has the
    /// smaller index, which Nodes.Find relies on. The root is the index of the outermost object of
    /// the template being written, or -1 when this element is that object.
    /// </summary>
    private int AddObject(TemplateElement element, int parent, int root, string name)
    {
        int index = element.IsTemplate ? AddTemplate(element, parent) : AddPlain(element, parent, name);
        if (index < 0)
        {
            return -1;
        }

        root = root < 0 ? index : root;
        var node = Nodes[index];
        // For a used template this runs again on the same node: the inner call has set the file's
        // name and the inner element, and the outer call replaces both.
        node.Name = name;
        node.Element = element;
        foreach (var value in WithStyles(element))
        {
            Note(value.File, value.Line, () => SetAttribute(element, index, value, root));
        }

        // Objects written inside a used template go into its slot, while components go to its
        // outermost object. If that is 4 and the slot is 6, a child object gets parent 6 but a
        // child component is added to 4.
        int inside = element.IsTemplate && node.Slot >= 0 ? node.Slot : index;
        var written = new HashSet<string>(StringComparer.Ordinal);
        foreach (var child in element.Children)
        {
            if (child.IsObject)
            {
                AddObject(child, inside, root, child.Name[(child.Name.LastIndexOf('.') + 1)..]);
            }
            else
            {
                Note(child.File, child.Line, () => AddComponent(child, node, index, root, isAnother: !written.Add(child.Name)));
            }
        }

        return index;
    }

    /// <summary>The attributes of an element; those of its styles come first, so that its own win.</summary>
    private List<TemplateValue> WithStyles(TemplateElement element)
    {
        var values = new List<TemplateValue>();
        foreach (var value in element.Attributes.FindAll(IsStyle))
        {
            // The owner keeps its dot, so a style for "Title." yields names such as "Title.color",
            // which SetAttribute takes apart again. File and line stay those of the style
            // attribute, where problems are then reported.
            string owner = value.Name[..^Styles.Attribute.Length];
            Note(value.File, value.Line, () => values.AddRange(
                Styles.Current.Style(value.Text).Select(part => value with { Name = owner + part.Name, Text = part.Text })));
        }

        values.AddRange(element.Attributes.Where(static value => !IsStyle(value)));
        return values;

        static bool IsStyle(TemplateValue value) => value.Name.AsSpan(value.Name.LastIndexOf('.') + 1) is Styles.Attribute;
    }

    private int AddTemplate(TemplateElement element, int parent)
    {
        string path = element.Name.Replace('.', '/');
        // A template leaves the stack once it is expanded, so using it twice side by side is
        // allowed.
        if (open.Contains(path))
        {
            problems.Add(new TemplateProblem(element.File, element.Line, $"Template \"{path}\" contains itself."));
            return -1;
        }

        if (Templates.Parse(path) is not { } inner)
        {
            problems.Add(new TemplateProblem(element.File, element.Line, $"There is no template \"{path}\"."));
            return -1;
        }

        open.Push(path);
        int index = AddObject(inner, parent, -1, System.IO.Path.GetFileNameWithoutExtension(inner.File));
        open.Pop();
        return index;
    }

    private int AddPlain(TemplateElement element, int parent, string name)
    {
        // Only an outermost "Scene" is special; further down it is looked up as a class like other
        // names.
        bool isScene = element.Name == "Scene" && parent < 0;
        var node = new TemplateNode(name, parent) { IsScene = isScene };
        Nodes.Add(node);
        int index = Nodes.Count - 1;
        if (!isScene && element.Name != "Object")
        {
            // Stays true if FindClass throws. The node is kept all the same, so that its children
            // have a parent and later indices hold.
            node.IsBroken = true;
            Note(element.File, element.Line, () =>
            {
                AddPart(node, index, FindClass(element.Name));
                node.IsBroken = false;
            });
        }

        return index;
    }

    /// <summary>Adds to the component of that class which the object has already, unless the same element has just written one.</summary>
    private void AddComponent(TemplateElement element, TemplateNode node, int index, int root, bool isAnother = false)
    {
        // An element that is no class is an item of a list of the object's own component.
        if (Templates.FindClass(element.Name) is null
            && node.Parts.Count > 0
            && MemberSet.Of(node.Parts[0].Type).Find(element.Name) is { } list)
        {
            node.Parts[0].Records.Add((list, element, root));
            return;
        }

        var type = FindClass(element.Name);
        var part = (isAnother ? null : node.Parts.Find(p => p.Type == type)) ?? AddPart(node, index, type);
        foreach (var value in WithStyles(element))
        {
            // A member written again replaces its earlier value. The root is stored with the text
            // because AddSteps compiles it later, in the scope of the template that it was written
            // in.
            Note(value.File, value.Line, () => part.Values[FindMember(part.Type, value.Name)] = (value, root));
        }

        foreach (var child in element.Children)
        {
            Note(child.File, child.Line, () =>
            {
                if (child.IsObject)
                {
                    throw new FormatException($"{element.Name} has no name, so it is a component and can hold no objects.");
                }

                part.Records.Add((FindMember(type, child.Name), child, root));
            });
        }
    }

    private void SetAttribute(TemplateElement element, int index, TemplateValue value, int root)
    {
        var node = Nodes[index];
        string name = value.Name;
        int dot = name.LastIndexOf('.');
        if (dot > 0)
        {
            if (!element.IsTemplate)
            {
                throw new FormatException($"\"{name}\": only what comes from another template is changed from outside.");
            }

            // "Frame.Title.text" looks for "Frame/Title" below this object and then sets "text"
            // there. From here on, index and node mean the object that was found.
            index = Nodes.Find(index, name[..dot].Replace('.', '/'));
            if (index < 0)
            {
                throw new FormatException($"{element.Name} has {(index == -1 ? "no" : "more than one")} \"{name[..dot]}\".");
            }

            node = Nodes[index];
            name = name[(dot + 1)..];
        }

        if (TemplatePlacement.Knows(name) && !HasOwnMeasure(node, name))
        {
            node.Placement.Set(name, value.Text);
            return;
        }

        switch (name)
        {
            case "name":
                node.Name = value.Text;
                return;
            case "active":
                // Bad text makes bool.Parse throw a FormatException, which the Note around this
                // call reports.
                node.Active = bool.Parse(value.Text);
                return;
            case "tag":
                node.Tag = value.Text;
                return;
            case "layer":
                node.Layer = ValueForm<int>.Known!.Compile(value.Text, TemplateScope.None)(null!);
                return;
            case "slot":
                // The text is not read. With a dotted name, index is an object deep inside a used
                // template, which so becomes the slot of the template around it.
                Nodes[root].Slot = index;
                return;
        }

        // The first part that knows the name takes the value. The class named by the element
        // itself was added first, so it goes before components written inside.
        foreach (var part in node.Parts)
        {
            if (MemberSet.Of(part.Type).Find(name) is { } member)
            {
                part.Values[member] = (value, root);
                return;
            }
        }

        if (node.IsBroken)
        {
            return;
        }

        // If the node has parts, the loop above has already missed this name, so the call is made
        // for its exception, which lists the names that the class knows.
        FindMember(node.Parts.Count > 0 ? node.Parts[0].Type : typeof(SceneObject), name);
    }

    /// <summary>Pieces of the scene have no rectangle: a "width" or "size" is their own.</summary>
    private static bool HasOwnMeasure(TemplateNode node, string name) =>
        node.Parts.Count > 0
        && !typeof(IInterfaceElement).IsAssignableFrom(node.Parts[0].Type)
        && MemberSet.Of(node.Parts[0].Type).Find(name) is not null;

    private TemplatePart AddPart(TemplateNode node, int index, Type type)
    {
        // Numbers run on across all nodes in the order the parts are added; steps are sorted by
        // them, and Template receives the total.
        var part = new TemplatePart(type, partCount++, index);
        node.Parts.Add(part);
        return part;
    }

    private void AddSteps(TemplatePart part, List<TemplateStep> steps)
    {
        foreach ((var member, (var value, int root)) in part.Values)
        {
            Note(value.File, value.Line, () =>
            {
                var setter = member.Compile(value.Text, new TemplateScope(this, root, part.Node, part));
                // False sorts before true, so an event of part 0, ranked (true, 0, 1), comes after
                // a plain member of part 5, ranked (false, 5, 0). Among equals the part number
                // decides, then the order of the member.
                steps.Add(new TemplateStep(part.Index, setter, (member is EventMember, part.Index, member.Order), value.File, value.Line));
            });
        }

        var lists = new Dictionary<Member, List<TemplateRecord>>();
        foreach ((var list, var element, int root) in part.Records)
        {
            Note(element.File, element.Line, () =>
            {
                if (!lists.TryGetValue(list, out var records))
                {
                    records = lists[list] = [];
                    // One step serves the whole list. It is added at the first element, while
                    // records is still empty, and further elements of the list go into the same
                    // records. An element that fails in MakeRecord is missing there, but the step
                    // stays.
                    steps.Add(new TemplateStep(
                        part.Index, list.CompileRecords(records), (false, part.Index, list.Order), element.File, element.Line));
                }

                records.Add(MakeRecord(list, element, new TemplateScope(this, root, part.Node, part)));
            });
        }
    }

    /// <summary>Tells of required members without a value, at the line of the given file that brings their object in.</summary>
    private void NoteUnbound(TemplatePart part, string file)
    {
        foreach (var member in MemberSet.Of(part.Type).Required)
        {
            // This asks what was written, not what compiled: a value with bad text has its own
            // problem already and is not called missing as well.
            if (!part.Values.ContainsKey(member) && !part.Records.Exists(record => record.Member == member))
            {
                var node = Nodes[part.Node];
                while (node.Element.File != file && node.Parent >= 0)
                {
                    node = Nodes[node.Parent];
                }

                problems.Add(new TemplateProblem(file, node.Element.Line, Unbound(part.Type, member)) { IsUnbound = true });
            }
        }
    }

    private static string Unbound(Type type, Member member) =>
        $"{type.Name} needs \"{member.Name}\": bind it, or make it nullable if it may be left out.";

    private static TemplateRecord MakeRecord(Member list, TemplateElement element, TemplateScope scope)
    {
        var type = list.ItemType ?? throw new FormatException($"\"{list.Name}\" is no list.");
        var setters = new List<TemplateSetter>();
        foreach (var value in element.Attributes)
        {
            // One unknown name or bad value throws out of the method, so the whole item is left
            // out and not just that attribute.
            setters.Add(FindMember(type, value.Name).Compile(value.Text, scope));
        }

        // FindMember cannot throw here, because the loop above has found each of these names
        // already.
        var unbound = MemberSet.Of(type).Required.FirstOrDefault(
            member => !element.Attributes.Exists(value => FindMember(type, value.Name) == member));
        return unbound is null ? new TemplateRecord([.. setters]) : throw new FormatException(Unbound(type, unbound));
    }

    private static Member FindMember(Type type, string name) =>
        MemberSet.Of(type).Find(name)
        ?? throw new FormatException($"{type.Name} has no \"{name}\". It knows: {string.Join(", ", MemberSet.Of(type).Names)}.");

    private Type FindClass(string name) =>
        Templates.FindClass(name) ?? throw new FormatException($"There is no component class \"{name}\".");

    /// <summary>
    /// Runs the step at once, so the order of the calls is kept, and whatever it did before failing
    /// stays done. Exceptions other than FormatException pass through.
    /// </summary>
    private void Note(string file, int line, Action step)
    {
        try
        {
            step();
        }
        catch (FormatException failure)
        {
            problems.Add(new TemplateProblem(file, line, failure.Message));
        }
    }
}
