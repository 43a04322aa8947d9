namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The samurai's scroll: two steps of the sword's spirit above the stroke, two of the demon's below.</summary>
public sealed class BattleUI_SamuraiFeature : TokenBoard
{
    public override Job_Type Job => Job_Type.Samurai;

    protected override void OnCreated()
    {
        this.Listen<BattleUI_FreshSamuraiBar>(OnRefreshSamuraiFeature);
        this.Listen<AnchorEventGuideJobSamural>(OnAnchorEventGuideJobSamural);
    }

    private void OnRefreshSamuraiFeature(BattleUI_FreshSamuraiBar fresh) => Refresh(fresh.Battle);

    private void OnAnchorEventGuideJobSamural(AnchorEventGuideJobSamural guide) => guide.SetAnchor(Object);
}
