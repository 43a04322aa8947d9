/*
 * Leaves the whole deck to Delegates.UpgradeAllCards, without asking the player.
 */
namespace Dusmere.RandomEvents.Effect;

/// <summary>Upgrades every card once.</summary>
[RandomEventEffectAttr("UPGRADEALLCARDS", "")]
public sealed class UpAllCard1Lvl : RandomEventEffect
{
    protected override void Apply() => Delegates.UpgradeAllCards();
}
