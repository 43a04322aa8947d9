namespace Dusmere.Engine;

/// <summary>Something wrong in a template, with its place.</summary>
public sealed record TemplateProblem(string File, int Line, string Message)
{
    /// <summary>Nothing is wrong with the writing, but a picture or another thing that it names does not exist.</summary>
    public bool IsMissingAsset { get; init; }

    public override string ToString() => $"{File}:{Line}: {Message}";
}
