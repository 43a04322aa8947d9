namespace Dusmere.Engine;

/// <summary>Something wrong in a template, with its place.</summary>
public sealed record TemplateProblem(string File, int Line, string Message)
{
    /// <summary>A required member has no value. In a piece that others are made from, they may still give it one.</summary>
    public bool IsUnbound { get; init; }

    public override string ToString() => $"{File}:{Line}: {Message}";
}
