/*
 * Keeps one side's life bar in step with the battle. A command about life, shield or poison leads
 * to Refresh, which takes a snapshot, compares it with the last one shown, starts the trail and
 * leaves the other strips to RefreshUIBySimulatorResult. That method also draws a card's forecast,
 * measured against the same snapshot but never stored in it, so calling it with null brings the
 * real state back. Subclasses add their own display through OnPreview and OnLifeChanged.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// One side's life. From the bottom up its strips are: the pale trail of the last blow, what a held card would take, what
/// poison is going to take, and life itself, which turns to steel behind a shield.
/// </summary>
public abstract partial class BattleUIHp : BattleHudPart
{
    private const float timeHpFollowUp = 0.05f;
    private const float timeHpFollowMiddle = 1.2f;
    private const int LightBlow = 10;

    /// <summary>
    /// Life is read as at least 0, so -1 matches no real state and the first Refresh always draws.
    /// </summary>
    private Life shown = new(-1, 0, 0, 0);
    private Tween? trailing;

    public Image ImgHpMiddle { get; set; } = null!;

    public Image ImgHpLoss { get; set; } = null!;

    public Image ImgHpPoison { get; set; } = null!;

    public Image ImgHpUp { get; set; } = null!;

    public Image ImgHpUpShield { get; set; } = null!;

    public Label TextHp { get; set; } = null!;

    public ShieldBadge Shield { get; set; } = null!;

    public abstract bool isPlayer { get; }

    /// <summary>How the log calls it.</summary>
    protected abstract string UIName { get; }

    /// <summary>A part of a whole, from 0 to 1; nothing of a whole that is 0.</summary>
    public static float SafePect(int num, int all) => all <= 0 ? 0 : float.Clamp((float)num / all, 0, 1);

    public override void Refresh(BattleDataCenter battle)
    {
        var role = battle.GetTargetRole(isPlayer);
        var now = new Life(
            int.Max(0, role.heroData.hp),
            role.heroData.maxhp,
            role.GetShieldLayer(),
            role.getBuffLayer(BuffLogicManager.Poison));
        // Leaving here also keeps a forecast that is on show, since only a real change redraws the
        // strips.
        if (now == shown)
        {
            return;
        }

        float part = SafePect(now.Hp, now.MaxHp);
        if (now.Hp != shown.Hp || now.MaxHp != shown.MaxHp)
        {
            trailing?.Stop();
            // The trail never lies below life. A fall from 80 to 50 of 100 leaves it at 0.8, then
            // shrinks it to 0.5; a rise from 50 to 80 lifts it to 0.8 at once. The old tween is
            // stopped first, or two would drive the same fill.
            ImgHpMiddle.Fill = float.Max(ImgHpMiddle.Fill, part);
            trailing = ImgHpMiddle.FillTo(part, timeHpFollowMiddle).SetDelay(timeHpFollowUp).SetEase(Ease.InQuad);
        }

        if (now.Shield != shown.Shield)
        {
            Debug.LogFormat("#{0}# 更新护盾 Animting:{1} last:{2} shield:{3}", UIName, Object.IsActive, shown.Shield, now.Shield);
        }

        Shield.Show(now.Shield);
        // Must be set before the call below, which draws from it.
        shown = now;
        RefreshUIBySimulatorResult(null);
    }

    protected override void OnCreated()
    {
        Follow<StrikeCommandChangeMaxHealth>();
        this.Listen<StrikeCommandHealthPointsChange>(OnHpChange);
        this.Listen<StrikeCommandRoleAddBuff>(OnAddBuffShield);
    }

    /// <summary>Shows what a card would leave of this side; none: what there is.</summary>
    protected void RefreshUIBySimulatorResult(CardSimulateResult? result)
    {
        // A forecast never shows more life than there is now, so healing isn't foretold. The inner
        // Max keeps the upper bound from falling below 0 while life is still -1, which Clamp would
        // answer with an exception.
        var left = result is null
            ? shown
            : new Life(int.Clamp(result.hp, 0, int.Max(0, shown.Hp)), shown.MaxHp, result.shield, result.poison);
        int loss = shown.Hp - left.Hp;
        TextHp.Text = loss > 0 ? $"{shown.Hp}<color=#FFD76A>-{loss}</color>/{shown.MaxHp}" : $"{shown.Hp}/{shown.MaxHp}";
        ImgHpLoss.Fill = loss > 0 ? SafePect(shown.Hp, shown.MaxHp) : 0;
        ImgHpPoison.Fill = left.Poison > 0 ? SafePect(left.Hp, left.MaxHp) : 0;
        // Poison is taken off the top of what is left. With 50 of 100, a card that leaves 30 and
        // poison of 10, the fills are 0.5 for the loss, 0.3 for the poison and 0.2 for life.
        // Poison above the life left gives 0.
        float sound = SafePect(left.Hp - left.Poison, left.MaxHp);
        (ImgHpUp.Fill, ImgHpUpShield.Fill) = left.Shield > 0 ? (0f, sound) : (sound, 0f);
        Shield.Preview(left.Shield);
        // Comes without a forecast too, with both numbers equal, so a subclass can put its display
        // away.
        OnPreview(shown.Hp, left.Hp);
    }

    protected virtual void OnPreview(int hp, int left)
    {
    }

    /// <summary>Life has changed by so much, and the bar shows it.</summary>
    protected virtual void OnLifeChanged(int change, HeroData after)
    {
    }

    private void OnHpChange(StrikeCommandHealthPointsChange command)
    {
        if (command.IsTargetPlayer != isPlayer)
        {
            return;
        }

        Refresh(command.CaptureDataCenter);
        // A REFRESH command only corrects the bar: no number, no shake, no OnLifeChanged.
        if (command.eCmdView == ECmdView.REFRESH)
        {
            return;
        }

        ShowDamageText(command.DHp, command.m_critType);
        if (command.DHp is not (0 or ChangeAttribute.HpNoChanged))
        {
            var role = command.CaptureDataCenter.GetTargetRole(isPlayer);
            Object.Jolt(0.08f);
            ShakeCameraWithDamage(command.DHp, role.IsDead);
            OnLifeChanged(command.DHp, role.heroData);
        }
    }

    // A killing blow has its slow fall; it needs no great shake.
    private static void ShakeCameraWithDamage(int change, bool isDead)
    {
        if (change < 0 && BattleView_FightScene.Instance is { } scene)
        {
            scene.BattleCamera.Object.CompleteAnimations();
            // A loss of 10 is still light, 11 is heavy unless it kills. The running shake is
            // completed before another starts.
            scene.BattleCamera.Object.RestartAnimations(change >= -LightBlow || isDead ? "DTDamageShake1" : "DTDamageShake2");
        }
    }

    private void OnAddBuffShield(StrikeCommandRoleAddBuff command)
    {
        if (command.AimRoleToAddBuff.isPlayer != isPlayer
            || command.GetBuffChangedID is not (BuffLogicManager.Shield or BuffLogicManager.Poison))
        {
            return;
        }

        Refresh(command.CaptureDataCenter);
        // Poison only redraws the bar. A shield's number needs a real change and an active bar.
        if (command is { GetBuffChangedID: BuffLogicManager.Shield, RealBuffChangeLayer: not 0 and var change } && Object.IsActive)
        {
            ShowShieldText(change);
        }
    }

    /// <summary>
    /// Refresh relies on the record's equality by value; a field added here also counts as a
    /// change.
    /// </summary>
    private readonly record struct Life(int Hp, int MaxHp, int Shield, int Poison);
}
