namespace Dusmere.Engine;

/// <summary>Something wrong in a template, with its place.</summary>
public sealed record TemplateProblem(string File, int Line, string Message)
{
    public override string ToString() => $"{File}:{Line}: {Message}";
}
