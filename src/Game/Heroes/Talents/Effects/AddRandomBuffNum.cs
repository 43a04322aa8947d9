namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>So many more buffs are drawn from the job's pool when a fight begins.</summary>
[TalentEffectAttr("AddRandomBuffNum", "int")]
public sealed class AddRandomBuffNum() : ValueEffect<int>(JobDataIncrement.AddRandomBuffNum);
