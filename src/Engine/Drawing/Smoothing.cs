namespace Dusmere.Engine;

public enum Smoothing
{
    /// <summary>Hard edges, which cost least.</summary>
    None,

    /// <summary>Smooth edges; only pictures that are shrunk a lot are drawn from smaller copies.</summary>
    Usual,

    /// <summary>Every shrunk picture is mixed from two smaller copies.</summary>
    Fine,
}
