namespace Dusmere.TalentEffect;

/// <summary>Offers of the skill tree can be drawn anew.</summary>
[TalentEffectAttr("OpenRefreshEquip", "")]
public sealed class OpenRefreshEquip() : SwitchEffect(static gains => gains.OpenRefreshEquip = 1);
