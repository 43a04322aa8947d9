namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>So many more times a run, an offer of cards may be drawn anew.</summary>
[TalentEffectAttr("AddRefreshNum", "int")]
public sealed class AddRefreshNum() : ValueEffect<int>(JobDataIncrement.AddRefreshCardNum);
