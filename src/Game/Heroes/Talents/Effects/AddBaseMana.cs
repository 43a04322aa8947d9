namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>More mana in every fight.</summary>
[TalentEffectAttr("AddBaseMana", "int")]
public sealed class AddBaseMana() : ValueEffect<int>(JobDataIncrement.AddManaIncrement);
