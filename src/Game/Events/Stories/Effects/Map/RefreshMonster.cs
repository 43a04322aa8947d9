namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Draws the floor's monsters and its boss anew.</summary>
[RandomEventEffectAttr("REFRESHMONSTER", "")]
public sealed class RefreshMonster : RandomEventEffect
{
    protected override void Apply() => MapDataExtern.RefreshMonster(Map);
}
