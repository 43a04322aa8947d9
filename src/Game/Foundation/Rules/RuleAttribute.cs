namespace Dusmere.Game;

using System;

/// <summary>
/// Files a class under a key of the tables. At build time all classes filed with the same <typeparamref name="TRule"/>
/// are gathered into one method, <c>RuleTable.Fill(Dictionary&lt;string, TRule&gt;)</c>: a new rule is a new file, no list
/// is kept by hand, and a class that is no <typeparamref name="TRule"/> doesn't compile.
/// </summary>
/// <remarks>A family usually has an attribute of its own, such as <c>[BattleFunction("DrawCard")]</c>.</remarks>
[AttributeUsage(AttributeTargets.Class)]
public abstract class RuleAttribute<TRule>(string key) : Attribute where TRule : class
{
    public string Key { get; } = key;
}
