namespace Dusmere.Game;

/// <summary>Files a precheck under the words that follow NEED.</summary>
public sealed class RandomEventPreCheckAttr(string kind) : RuleAttribute<RandomEventPreCheck>(kind);
