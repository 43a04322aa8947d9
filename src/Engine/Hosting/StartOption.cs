namespace Dusmere.Engine;

/// <summary>An option of the program, as --help tells of it.</summary>
/// <param name="Name">Without the dashes.</param>
/// <param name="Value">What follows it, such as "FILE"; empty when nothing does.</param>
/// <param name="Effect">What it does.</param>
public sealed record StartOption(string Name, string Value, string Effect);
