/*
 * Turns an event's attribute into a step that wires a method to the event of a new object, and
 * carries that wiring into copies.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>An event that templates wire to a method: <c>click="Close"</c>, <c>click="@Tabs.Show(2)"</c>.</summary>
internal sealed class EventMember(string name, int order, Type? valueType, Func<object, IAuthoredEvent?> get) : Member(name, order)
{
    public override TemplateSetter Compile(string text, TemplateScope scope)
    {
        // The method is looked up once; the step then picks the receiver by index from the
        // instance being built.
        var call = scope.FindMethod(text, valueType);
        return (target, instance) =>
            get(target)?.AddAuthored(call.IsObject ? instance.Objects[call.Index] : instance.Components[call.Index], call.Method);
    }

    public override TemplateSetter CompileRecords(IReadOnlyList<TemplateRecord> records) =>
        throw new FormatException($"\"{Name}\" is no list.");

    public override void Copy(object source, object target, CopyMap map)
    {
        // An event that is null on either side is skipped.
        if (get(source) is { } wired)
        {
            get(target)?.CopyAuthored(wired, map);
        }
    }
}
