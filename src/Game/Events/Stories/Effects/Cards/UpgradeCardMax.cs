namespace Dusmere.RandomEvents.Effect;

/// <summary>Upgrades so many random cards as far as they go.</summary>
[RandomEventEffectAttr("UPGRADECARDMAX", "int")]
public sealed class UpgradeCardMax : RandomEventEffectInt
{
    protected override void Apply() => Delegates.RandomUpgradeCardFull(Value);
}
