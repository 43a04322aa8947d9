namespace Dusmere.Game;

using System;

/// <summary>Marks a second window for a prompt. The stage passes it by; only <see cref="ScreenRunStage.AskThrough"/> opens it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OlderTwin : Attribute
{
    public static bool Marks(Type window) => window.IsDefined(typeof(OlderTwin), inherit: false);
}
