namespace Dusmere.Engine;

using System;

/// <summary>Gives a value when a template is turned into objects.</summary>
internal delegate T ValueSource<out T>(TemplateInstance instance);

/// <summary>How values of one type are written in templates and taken over by copies.</summary>
internal abstract class ValueForm<T>
{
    /// <summary>The form of this type; none when it is not for templates. Facts about code, found once a process.</summary>
    public static readonly ValueForm<T>? Known = (ValueForm<T>?)ValueForms.Make(typeof(T));

    /// <summary>Turns a text into a source of values; a wrong text is a <see cref="FormatException"/>.</summary>
    public abstract ValueSource<T> Compile(string text, TemplateScope scope);

    public virtual T Copy(T value, CopyMap map) => value;
}
