namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Experience on every new floor.</summary>
[TalentEffectAttr("AddPassDungeonAddExp")]
public sealed class AddPassDungeonAddExp() : ValueEffect<int>(JobDataIncrement.AddPassDungeonAddExpIncrement);
