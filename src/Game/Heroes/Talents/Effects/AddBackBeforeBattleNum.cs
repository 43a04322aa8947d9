namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>So many more times a run, a lost fight may be taken back.</summary>
[TalentEffectAttr("AddBackBeforeBattleNum", "int")]
public sealed class AddBackBeforeBattleNum() : ValueEffect<int>(JobDataIncrement.AddBackBeforeBattleNum);
