namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>More gold from every monster.</summary>
[TalentEffectAttr("AddMonsterDropGold", "int")]
public sealed class AddMonsterDropGold() : ValueEffect<int>(JobDataIncrement.AddKillMonsterGoldIncrement);
