namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The paladin's pennant: four virtues, each with how much of it he has and can have.</summary>
public sealed class BattleUI_PaladinFeature : TokenBoard
{
    public override Job_Type Job => Job_Type.Paladin;

    protected override string SoundOfGain => "Buff";

    protected override void OnCreated()
    {
        this.Listen<BattleUI_FreshPaladinBar>(OnRefreshPaladinFeature);
        this.Listen<AnchorEventGuideJobPaladin>(OnAnchorEventGuideJobPaladin);
    }

    private void OnRefreshPaladinFeature(BattleUI_FreshPaladinBar fresh) => Refresh(fresh.Battle);

    private void OnAnchorEventGuideJobPaladin(AnchorEventGuideJobPaladin guide) => guide.SetAnchor(Object);
}
