namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Experience on every new floor.</summary>
[TalentEffectAttr("AddPassDungeonAddExp", "int")]
public sealed class AddPassDungeonAddExp() : ValueEffect<int>(JobDataIncrement.AddPassDungeonAddExpIncrement);
