namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Elements to begin with.</summary>
[TalentEffectAttr("AddStartElement", "int")]
public sealed class AddStartElement() : ValueEffect<int>(JobDataIncrement.AddStartElement);
