/*
 * Hands the current chapter's map to the call that brings out its hidden monsters; it takes no
 * parameters.
 */
namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Calls the hidden monsters out.</summary>
[RandomEventEffectAttr("SEETHEHIDEMON", "")]
public sealed class SeeTheHideMon : RandomEventEffect
{
    protected override void Apply() => MapDataExtern.CallAllInvisibilityMonster(Map);
}
