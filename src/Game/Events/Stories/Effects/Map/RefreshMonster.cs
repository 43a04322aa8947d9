namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Draws the floor's monsters and its boss anew.</summary>
[RandomEventEffectAttr("REFRESHMONSTER", "")]
public sealed class RefreshMonster : RandomEventEffect
{
    public override string Wording => MapDataManager.Instance.Visit is { Boss.CanBeDrawnAnew: false } ? "_alone" : "";

    protected override void Apply() => MapDataExtern.RefreshMonster(Map);
}
