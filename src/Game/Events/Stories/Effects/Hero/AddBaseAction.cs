/*
 * Announces the amount first, then adds it to the base action points.
 */
namespace Dusmere.RandomEvents.Effect;

/// <summary>More action points every turn.</summary>
[RandomEventEffectAttr("ADDBASEACTION", "int")]
public sealed class AddBaseAction : RandomEventEffectInt
{
    protected override void Apply()
    {
        ToastThenAmount("AddBaseAction", Value);
        Delegates.AddBaseAction(Value);
    }
}
