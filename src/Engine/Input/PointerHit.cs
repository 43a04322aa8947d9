namespace Dusmere.Engine;

using System.Numerics;

/// <summary>What lies under a point of the screen.</summary>
public readonly record struct PointerHit(SceneObject? Object, Camera? Camera, bool IsInterface, Vector3 Place);
