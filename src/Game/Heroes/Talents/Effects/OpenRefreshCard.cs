namespace Dusmere.TalentEffect;

/// <summary>Offers of cards can be drawn anew.</summary>
[TalentEffectAttr("OpenRefreshCard", "")]
public sealed class OpenRefreshCard() : SwitchEffect(static gains => gains.OpenRefreshCard = 1);
