namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>A rune to begin with.</summary>
[TalentEffectAttr("AddStartRune", "Rune")]
public sealed class AddStartRune() : ValueEffect<int>(JobDataIncrement.AddStartRuneIncrement);
