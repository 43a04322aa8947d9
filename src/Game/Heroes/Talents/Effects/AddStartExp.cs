namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Experience to begin with.</summary>
[TalentEffectAttr("AddStartExp", "int")]
public sealed class AddStartExp() : ValueEffect<int>(JobDataIncrement.AddStartExpIncrement);
