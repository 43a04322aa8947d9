namespace Dusmere.TalentEffect;

using Dusmere.Data;

/// <summary>More gold to begin with.</summary>
[TalentEffectAttr("AddStartGold", "int")]
public sealed class AddStartGold() : ValueEffect<int>(JobDataExtern.AddGoldIncrement);
