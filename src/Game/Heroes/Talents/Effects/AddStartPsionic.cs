namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Psionic points to begin with.</summary>
[TalentEffectAttr("AddStartPsionic", "int")]
public sealed class AddStartPsionic() : ValueEffect<int>(JobDataIncrement.AddPsionicIncrement);
