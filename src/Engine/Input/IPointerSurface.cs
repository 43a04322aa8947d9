namespace Dusmere.Engine;

using System.Numerics;

/// <summary>Something on an interface rectangle that the pointer can meet.</summary>
public interface IPointerSurface
{
    SceneObject Object { get; }

    bool TakesPointer { get; }

    /// <summary>Whether a point of the object's own plane lies on it.</summary>
    bool IsHit(Vector2 local);
}
