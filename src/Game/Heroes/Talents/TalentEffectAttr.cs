namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Files a talent effect under its key, which is also the name of its class.</summary>
public sealed class TalentEffectAttr(string key, string form) : RuleAttribute<ITalentEffect>("talentEffect", key, form);
