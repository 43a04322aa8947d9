namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>The hero sees so many cells further.</summary>
[TalentEffectAttr("AddView", "int")]
public sealed class AddView() : ValueEffect<int>(JobDataIncrement.AddViewIncrement);
