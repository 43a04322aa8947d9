namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Critical hits do this share more.</summary>
[TalentEffectAttr("AddStartCriticalDamage", "number")]
public sealed class AddStartCriticalDamage() : ValueEffect<float>(JobDataIncrement.AddCriticalDamageIncrement);
