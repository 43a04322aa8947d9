namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>So many more times a run, the floor may be begun again.</summary>
[TalentEffectAttr("AddBackThisFloorNum", "int")]
public sealed class AddBackThisFloorNum() : ValueEffect<int>(JobDataIncrement.AddBackThisFloorNum);
