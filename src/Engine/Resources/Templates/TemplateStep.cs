namespace Dusmere.Engine;

/// <summary>Sets one member of one component of a template's copy.</summary>
internal sealed record TemplateStep(
    int Component, TemplateSetter Set, (bool IsEvent, int Component, int Order) Rank, string File, int Line);
