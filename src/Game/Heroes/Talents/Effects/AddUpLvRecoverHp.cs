namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Every level heals so much more.</summary>
[TalentEffectAttr("AddUpLvRecoverHp", "int")]
public sealed class AddUpLvRecoverHp() : ValueEffect<int>(JobDataIncrement.AddUpLvRecoverIncrement);
