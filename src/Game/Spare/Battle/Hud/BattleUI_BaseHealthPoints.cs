namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The older life bar. It slides to its value, and the shield lengthens it; a shield that doesn't fit squeezes the life.</summary>
public abstract partial class BattleUI_BaseHealthPoints : BattleHudPart
{
    private const float DovalueTime = 0.8f;

    private Life shown = new(-1, 0, 0);
    private Tween? _tSlider;
    private Tween? _tShiled;

    public Image slider { get; set; } = null!;

    public Label text { get; set; } = null!;

    /// <summary>Stays behind, while a held card shows what it would take.</summary>
    public Image hpMid { get; set; } = null!;

    public Image Shield { get; set; } = null!;

    public ShieldBadge shildIcon { get; set; } = null!;

    public abstract bool isPlayer { get; }

    public override void Refresh(BattleDataCenter battle)
    {
        var role = battle.GetTargetRole(isPlayer);
        var now = new Life(int.Max(0, role.heroData.hp), role.heroData.maxhp, role.GetShieldLayer());
        if (now == shown)
        {
            return;
        }

        StopSliding();
        _tShiled = Shield.FillTo(now.ShieldFill, DovalueTime);

        // When the shield goes, life first takes back the room that it had given up.
        _tSlider = now.Shield == 0 && shown.Shield > 0
            ? slider.FillTo((shown with { Shield = 0 }).HpFill, DovalueTime)
                .OnComplete(() => _tSlider = slider.FillTo(now.HpFill, DovalueTime))
            : slider.FillTo(now.HpFill, DovalueTime);
        hpMid.Fill = 0;
        text.Text = now.Text;
        shildIcon.Show(now.Shield);
        shown = now;
    }

    protected override void OnCreated()
    {
        Follow<StrikeCommandChangeMaxHealth>();
        this.Listen<StrikeCommandHealthPointsChange>(OnHealthChange);
        this.Listen<StrikeCommandRoleAddBuff>(OnAddBuff);
        this.Listen<BattleEventShieldTextFresh>(ExcuteShieldChangeText);
    }

    /// <summary>Shows at once what a card would leave; none: what there is. A card that would heal shows no change.</summary>
    protected void RefreshTip((int Hp, int Shield)? after)
    {
        var left = after is var (hp, shield) ? new Life(int.Clamp(hp, 0, int.Max(0, shown.Hp)), shown.MaxHp, shield) : shown;
        StopSliding();
        (hpMid.Fill, slider.Fill, Shield.Fill) = (left == shown ? 0 : shown.HpFill, left.HpFill, left.ShieldFill);
        text.Text = left.Shield < 1 && left.Hp < shown.Hp
            ? $"{shown.Hp}-<color=#cacdffff>{shown.Hp - left.Hp}</color>/{shown.MaxHp}"
            : left.Text;
        shildIcon.Preview(left.Shield);
    }

    private void StopSliding()
    {
        _tSlider?.Stop();
        _tShiled?.Stop();
    }

    private void OnHealthChange(StrikeCommandHealthPointsChange command)
    {
        if (command.IsTargetPlayer == isPlayer)
        {
            Refresh(command.CaptureDataCenter);
            if (command.eCmdView != ECmdView.REFRESH)
            {
                ShowDamageText(command.DHp, command.m_critType);
            }
        }
    }

    private void OnAddBuff(StrikeCommandRoleAddBuff command)
    {
        if (command.AimRoleToAddBuff.isPlayer == isPlayer && command.GetBuffChangedID == BuffLogicManager.Shield)
        {
            Refresh(command.CaptureDataCenter);
            ExcuteShiledChange(command.RealBuffChangeLayer);
        }
    }

    private readonly record struct Life(int Hp, int MaxHp, int Shield)
    {
        public float HpFill => BattleUIHp.SafePect(Hp, Hp + Shield > MaxHp ? MaxHp + Shield : MaxHp);

        public float ShieldFill => Shield > 0 ? BattleUIHp.SafePect(Hp + Shield, MaxHp) : 0;

        public string Text => Shield > 0 ? $"{Hp}+<color=#f186aeff>{Shield}</color>/{MaxHp}" : $"{Hp}/{MaxHp}";
    }
}
