namespace Dusmere.Engine;

/// <summary>What objects can be copied from: a template of the content, or a live object that serves as one.</summary>
public interface ICopySource
{
    string Name { get; }

    /// <summary>Makes a copy named after its source with "(Clone)" behind it, under a parent or as a root of the scene.</summary>
    SceneObject Copy(SceneObject? parent = null);
}
