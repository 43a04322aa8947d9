namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>One field or property that templates write and copies take over.</summary>
internal abstract class Member(string name, int order)
{
    public string Name { get; } = name;

    /// <summary>Members are set in the order in which their class declares them, whatever the order in the template.</summary>
    public int Order { get; } = order;

    /// <summary>The class of the items when this is a list; none otherwise.</summary>
    public virtual Type? ItemType => null;

    /// <summary>Makes the step that sets the member on each new object.</summary>
    public abstract TemplateSetter Compile(string text, TemplateScope scope);

    /// <summary>Makes the step for a member that is a list of records written as elements.</summary>
    public abstract TemplateSetter CompileRecords(IReadOnlyList<TemplateRecord> records);

    public abstract void Copy(object source, object target, CopyMap map);

    public virtual bool IsNone(object owner) => false;
}

/// <summary>Does one thing to a new object of a template.</summary>
internal delegate void TemplateSetter(object target, TemplateInstance instance);

/// <summary>A record of a list: its class makes it, its setters fill it.</summary>
internal sealed record TemplateRecord(TemplateSetter[] Setters);

internal sealed class Member<T>(string name, int order, Func<object, T> get, Action<object, T> set, ValueForm<T> form) : Member(name, order)
{
    public override Type? ItemType { get; } = MemberSet.ItemType(typeof(T));

    public override TemplateSetter Compile(string text, TemplateScope scope)
    {
        var source = form.Compile(text, scope);
        return (target, instance) => set(target, source(instance));
    }

    public override TemplateSetter CompileRecords(IReadOnlyList<TemplateRecord> records)
    {
        var item = ItemType ?? throw new FormatException($"\"{Name}\" is no list.");
        return (target, instance) =>
        {
            var items = Array.CreateInstance(item, records.Count);
            for (int i = 0; i < records.Count; i++)
            {
                object made = Activator.CreateInstance(item)!;
                foreach (var setter in records[i].Setters)
                {
                    setter(made, instance);
                }

                items.SetValue(made, i);
            }

            set(target, (T)(typeof(T).IsArray ? items : Activator.CreateInstance(typeof(T), items)!));
        };
    }

    public override void Copy(object source, object target, CopyMap map) => set(target, form.Copy(get(source), map));

    public override bool IsNone(object owner) => get(owner) is null;
}
