namespace Dusmere.RuneEffect;

using Dusmere.Game;

/// <summary>Files a rune effect under its key.</summary>
public sealed class RuneEffectAttr(string key, string form) : RuleAttribute<IRuneEffect>("runeEffect", key, form);
