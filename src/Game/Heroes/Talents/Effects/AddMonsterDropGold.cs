namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>More gold from every monster.</summary>
[TalentEffectAttr("AddMonsterDropGold")]
public sealed class AddMonsterDropGold() : ValueEffect<int>(JobDataIncrement.AddKillMonsterGoldIncrement);
