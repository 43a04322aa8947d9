namespace Dusmere.Game;

using System;

/// <summary>
/// Names a class as a word of the tables, and states the form of what follows the word in a cell. This is its only place: the
/// content builder checks the cells by it and puts numbers in the place of names.
/// </summary>
/// <param name="family">What such a word is called in the builder's messages and in its Columns.txt.</param>
/// <param name="key">The word.</param>
/// <param name="form">"Buff;int": a buff and a whole number; "": nothing. Columns.txt explains the notation.</param>
[AttributeUsage(AttributeTargets.Class)]
public abstract class RuleAttribute(string family, string key, string form) : Attribute
{
    public string Family { get; } = family;

    public string Key { get; } = key;

    public string Form { get; } = form;

    /// <summary>Stands between the word and its parameters.</summary>
    public virtual char Separator => ';';
}

/// <summary>
/// Files the class under its word. At build time all classes filed with the same <typeparamref name="TRule"/>
/// are gathered into one method, <c>RuleTable.Fill(Dictionary&lt;string, TRule&gt;)</c>: a new rule is a new file, no list
/// is kept by hand, and a class that is no <typeparamref name="TRule"/> doesn't compile.
/// </summary>
/// <remarks>A family usually has an attribute of its own, such as <c>[BattleFunction("DrawCard", "int")]</c>.</remarks>
public abstract class RuleAttribute<TRule>(string family, string key, string form) : RuleAttribute(family, key, form) where TRule : class;
