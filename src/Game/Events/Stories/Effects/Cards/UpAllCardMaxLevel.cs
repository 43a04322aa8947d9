namespace Dusmere.RandomEvents.Effect;

/// <summary>Upgrades every card as far as it goes.</summary>
[RandomEventEffectAttr("UPGRADEALLCARDMAX", "")]
public sealed class UpAllCardMaxLevel : RandomEventEffect
{
    protected override void Apply() => Delegates.UpgradeAllCardsFull();
}
