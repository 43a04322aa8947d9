namespace Dusmere.Game;

using Dusmere.Engine;

public sealed class JobSamuralTipPanel : JobTipPanel
{
    /// <summary>Is laid on his board, for the light to find.</summary>
    public SceneObject Samurai { get; set; } = null!;

    protected override bool IsShown { get => Flags.IsHasShowJobSamuralTip; set => Flags.IsHasShowJobSamuralTip = value; }

    protected override (string, string) Keys => ("UISamuraiSword", "UISamuraiGuideSpirt");

    public override void Init()
    {
        AnchorEvent.RaiseAnchor(new AnchorEventGuideJobSamural(Samurai));
        base.Init();
    }
}

public sealed class JobPaladinTipPanel : JobTipPanel
{
    /// <summary>Is laid on his board, for the light to find.</summary>
    public SceneObject Paladin { get; set; } = null!;

    protected override bool IsShown { get => Flags.IsHasShowJobPaladinTip; set => Flags.IsHasShowJobPaladinTip = value; }

    protected override (string, string) Keys => ("NoviceGuidePaladin1", "UIPaladinGuideBless");

    public override void Init()
    {
        AnchorEvent.RaiseAnchor(new AnchorEventGuideJobPaladin(Paladin));
        base.Init();
    }
}

/// <summary>Comes with his second turn, when he has had his cards in hand once and its banner is gone.</summary>
public sealed class JobNecromancerTipPanel : JobTipPanel
{
    protected override bool IsShown { get => Flags.IsHasShowJobNecromancerTip; set => Flags.IsHasShowJobNecromancerTip = value; }

    protected override (string, string) Keys => ("UINecGuideDiscardHead", "UINecGuideDiscard");

    public override void Init()
    {
        Object.SetActive(false);
        this.Listen<PlayerTurnTipOver>(ShowOnce);
    }
}

/// <summary>Lies in the window that gives him psionic points.</summary>
public sealed class JobNecromancerExploreTipPanel : JobTipPanel
{
    protected override bool IsShown
    {
        get => Flags.IsHasShowJobNecromancerExploreTip;
        set => Flags.IsHasShowJobNecromancerExploreTip = value;
    }

    protected override (string, string) Keys => ("UIPsionic", "UINecGuideEnergy");
}

/// <summary>Comes when the first of her cards has left its colour behind, and points at the sign of that.</summary>
public sealed class JobElementalistTipPanel : JobTipPanel
{
    private const int FirstGround = 900002;
    private const int LastGround = 900005;

    /// <summary>Until the sign has popped up.</summary>
    private const float SecondsToSign = 0.6f;

    protected override bool IsShown { get => Flags.IsHasShowJobElementalistTip; set => Flags.IsHasShowJobElementalistTip = value; }

    protected override (string, string) Keys => ("UIEleGuideGroundHead", "UIEleGuideGround");

    public override void Init()
    {
        Object.SetActive(false);
        this.Listen<StrikeCommandRoleAddBuff>(gain =>
        {
            if (!IsShown && gain is { GetBuffChangedID: >= FirstGround and <= LastGround, RealBuffChangeLayer: > 0 })
            {
                Tweens.Delay(SecondsToSign, ShowOnce).SetTarget(Object);
            }
        });
    }
}

/// <summary>Its three lines stand in its template, each beside a picture.</summary>
public sealed class JobAlchemistTipPanel : JobTipPanel
{
    protected override bool IsShown { get => Flags.IsHasShowJobAlchemistTip; set => Flags.IsHasShowJobAlchemistTip = value; }

    protected override (string, string) Keys => ("UIAltGuideBombHead", "");
}
