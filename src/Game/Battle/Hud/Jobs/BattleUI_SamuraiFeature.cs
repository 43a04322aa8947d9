namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The samurai's scroll: two steps of the sword's spirit above the stroke, two of the demon's below.</summary>
public sealed class BattleUI_SamuraiFeature : TokenBoard
{
    public override Job_Type Job => Job_Type.Samurai;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<AnchorEventGuideJobSamural>(e => e.SetAnchor(Object));
    }
}
