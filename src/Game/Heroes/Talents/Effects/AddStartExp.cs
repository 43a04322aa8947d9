namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Experience to begin with.</summary>
[TalentEffectAttr("AddStartExp")]
public sealed class AddStartExp() : ValueEffect<int>(JobDataIncrement.AddStartExpIncrement);
