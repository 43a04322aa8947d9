namespace Dusmere.Engine;

using System.Diagnostics.CodeAnalysis;

/// <summary>Something that can be destroyed while others still hold a reference to it.</summary>
public interface IDestroyable
{
    bool IsDestroyed { get; }
}

public static class DestroyableExtensions
{
    /// <summary>
    /// The one test for "is it there": a destroyed object counts as none everywhere, and so does null.
    /// Plain null checks pass destroyed objects by unnoticed.
    /// </summary>
    public static bool IsAlive([NotNullWhen(true)] this IDestroyable? target) => target is { IsDestroyed: false };

    /// <summary>The object itself, or null when it is destroyed: for use with ?. and ??.</summary>
    public static T? OrNone<T>(this T? target) where T : class, IDestroyable => target is { IsDestroyed: false } ? target : null;
}
