namespace Dusmere.TalentEffect;

/// <summary>The hero is told which rune he is best with.</summary>
[TalentEffectAttr("OpenCombatPotentialBtn", "")]
public sealed class OpenCombatPotentialBtn() : SwitchEffect(static gains => gains.OpenCombatPotentialBtn = 1);
