namespace Dusmere.Engine;

/// <summary>Fades its object with everything below, and can keep the pointer off it.</summary>
public sealed class AlphaGroup : Component, IAlphaGroup, IInterfaceElement
{
    public float Alpha { get; set; } = 1;

    /// <summary>Off lets the pointer through to what lies behind.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>Off makes all controls below answer to nothing; they stay visible and keep the pointer.</summary>
    public bool IsUsable { get; set; } = true;

    float IAlphaGroup.GroupAlpha => Alpha;

    protected internal override void OnEnabled() => Object.Loop.NoteOrderChange();

    protected internal override void OnDisabled() => Object.Loop.NoteOrderChange();
}
