namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>One more kind of infusion to choose from.</summary>
[TalentEffectAttr("AddAffixType", "int")]
public sealed class AddAffixType() : ValueEffect<int>(JobDataIncrement.AddCanChoseAffixType);
