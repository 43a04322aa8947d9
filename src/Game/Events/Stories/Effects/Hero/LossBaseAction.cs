/*
 * Passes the parsed amount to the action point delegate, then shows the same amount in a toast.
 */
namespace Dusmere.RandomEvents.Effect;

/// <summary>Fewer action points every turn.</summary>
[RandomEventEffectAttr("LOSSBASEACTION", "int")]
public sealed class LossBaseAction : RandomEventEffectInt
{
    protected override void Apply()
    {
        Delegates.LossBaseAction(Value);
        Toast("LossBaseAction", Value);
    }
}
