namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>A set of objects that come and go together.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;

    internal List<SceneObject> Roots { get; } = [];

    public IReadOnlyList<SceneObject> Objects => Roots;
}
