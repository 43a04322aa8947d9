namespace Dusmere.TalentEffect;

/// <summary>Writes nothing: the cards that it opens name the talent in <c>LootByItemID</c>, and drop once it is owned.</summary>
[TalentEffectAttr("UnlockDrop", "")]
public sealed class UnlockDrop() : SwitchEffect(static _ => { });
