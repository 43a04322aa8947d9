namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>More cards in the opening hand.</summary>
[TalentEffectAttr("AddBattleStartCardNum")]
public sealed class AddBattleStartCardNum() : ValueEffect<int>(JobDataIncrement.AddBattleStartCardIncrement);
