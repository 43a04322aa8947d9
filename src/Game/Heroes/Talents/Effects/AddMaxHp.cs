namespace Dusmere.TalentEffect;

using Dusmere.Data;

/// <summary>More life from the start.</summary>
[TalentEffectAttr("AddMaxHp", "int")]
public sealed class AddMaxHp() : ValueEffect<int>(JobDataExtern.AddMaxHpIncrement);
