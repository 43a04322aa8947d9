/*
 * Passes the parsed number to Delegates.RandomLossCard, so the player chooses nothing.
 */
namespace Dusmere.RandomEvents.Effect;

/// <summary>Removes so many random cards.</summary>
[RandomEventEffectAttr("RANDOMDELETECARD", "int")]
public sealed class RandomDeleteCard : RandomEventEffectInt
{
    protected override void Apply() => Delegates.RandomLossCard(Value);
}
