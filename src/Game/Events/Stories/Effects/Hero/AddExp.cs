/*
 * Shows a toast, then grants the experience.
 */
namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Experience, with the level-ups that it brings.</summary>
[RandomEventEffectAttr("ADDEXP", "int")]
public sealed class AddExp : RandomEventEffectInt
{
    public override string? Remark => DropStaffExtern.WhyUseless(StaffType.exp) is null ? null : "story_experience_lost";

    protected override void Apply()
    {
        // When Remark reports the experience as lost, its key replaces the usual one, yet AddExp
        // is still called.
        Toast(Remark ?? "AddExp", Value);
        Delegates.AddExp(Value);
    }
}
