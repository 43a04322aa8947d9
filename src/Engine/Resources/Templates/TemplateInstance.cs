namespace Dusmere.Engine;

/// <summary>The objects and components of a template while it is being turned into a live tree.</summary>
internal sealed class TemplateInstance(Templates templates, int objects, int components)
{
    public Templates Templates { get; } = templates;

    public SceneObject[] Objects { get; } = new SceneObject[objects];

    public Component[] Components { get; } = new Component[components];
}
