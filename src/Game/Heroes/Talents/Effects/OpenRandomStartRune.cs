namespace Dusmere.TalentEffect;

/// <summary>A run begins with the offer of a rune.</summary>
[TalentEffectAttr("OpenRandomStartRune", "")]
public sealed class OpenRandomStartRune() : SwitchEffect(static gains => gains.OpenStartRandomRune = 1);
