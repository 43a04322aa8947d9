namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>More cards in the opening hand.</summary>
[TalentEffectAttr("AddBattleStartCardNum", "int")]
public sealed class AddBattleStartCardNum() : ValueEffect<int>(JobDataIncrement.AddBattleStartCardIncrement);
