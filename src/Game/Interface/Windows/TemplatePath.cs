namespace Dusmere.Game;

using System;

/// <summary>Names the template that a window class is made from, below "UI/Prefab/".</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TemplatePath(params string[] path) : Attribute
{
    public string[] path { get; } = path;
}
