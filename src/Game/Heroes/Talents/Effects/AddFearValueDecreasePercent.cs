namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>The stun meter of monsters is shorter by this share.</summary>
[TalentEffectAttr("AddFearValueDecreasePercent", "number")]
public sealed class AddFearValueDecreasePercent() : ValueEffect<float>(JobDataIncrement.AddMonsterFearPercentDecrease);
