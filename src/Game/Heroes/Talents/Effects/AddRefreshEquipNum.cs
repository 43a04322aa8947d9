namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>So many more times a run, an offer of the skill tree may be drawn anew.</summary>
[TalentEffectAttr("AddRefreshEquipNum", "int")]
public sealed class AddRefreshEquipNum() : ValueEffect<int>(JobDataIncrement.AddRefreshEquipNum);
