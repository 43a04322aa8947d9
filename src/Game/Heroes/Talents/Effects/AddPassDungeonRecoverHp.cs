namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>A new floor heals this share of the maximum more.</summary>
[TalentEffectAttr("AddPassDungeonRecoverHp", "number")]
public sealed class AddPassDungeonRecoverHp() : ValueEffect<float>(JobDataIncrement.AddPassDungeonRecoverHpIncrement);
