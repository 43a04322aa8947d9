namespace Dusmere.Engine;

using System;

/// <summary>A scene change under way.</summary>
public sealed class SceneLoad(string sceneName, Action? whenDone)
{
    public string SceneName { get; } = sceneName;

    /// <summary>0 to 1; stops at 0.9 until the change is allowed.</summary>
    public float Progress { get; internal set; }

    public bool AllowActivation { get; set; } = true;

    public bool IsDone { get; internal set; }

    internal Action? WhenDone { get; } = whenDone;
}
