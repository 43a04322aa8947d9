/*
 * Passes the parsed amount to the slot delegate, then shows the same amount in a toast.
 */
namespace Dusmere.RandomEvents.Effect;

/// <summary>More equipment slots.</summary>
[RandomEventEffectAttr("EQUIPSLOT", "int")]
public sealed class EquipSlot : RandomEventEffectInt
{
    protected override void Apply()
    {
        Delegates.AddEquipSlot(Value);
        Toast("AddSlot", Value);
    }
}
