namespace Dusmere.TalentEffect;

/// <summary>Monsters can be paid to go away.</summary>
[TalentEffectAttr("OpenBribe", "")]
public sealed class OpenBribe() : SwitchEffect(static gains => gains.OpenBribe = 1);
