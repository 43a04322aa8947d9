namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Movements that the game's screens share.</summary>
public static partial class CustomTweenExtern
{
    /// <summary>Throws an object from where it is.</summary>
    public static Tween DOParabolic(this SceneObject target, Vector3 v0, Vector3 g, float duration) => target.Throw(v0, g, duration);
}
