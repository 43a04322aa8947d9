namespace Dusmere.Guide.UI;

using Dusmere.Engine;
using Dusmere.Game;

// Each is its template and nothing more: what is said, and what is pointed at.

[TemplatePath("Guide/GuidePlayCard")]
public sealed class GuideUITipPlayCard : GuideDialog;

[TemplatePath("Guide/GuidePlayerCardAction")]
public sealed class GuidePlayerCardAction : GuideDialog;

[TemplatePath("Guide/TipFirstWin")]
public sealed class GuideTipFirstWin : GuideDialog;

[TemplatePath("Guide/GuideBossBar")]
public sealed class GuideBossBar : GuideDialog;

[TemplatePath("Guide/GuideUITipMonster2")]
public sealed class GuideUITipMonster2 : GuideDialog;

[TemplatePath("Guide/GuideUiTipSecondWin")]
public sealed class GuideUiTipSecondWin : GuideDialog;

[TemplatePath("Guide/GuideUiLvlupSuccess")]
public sealed class GuideUiLvlupSuccess : GuideDialog;

[TemplatePath("Guide/GuideUiUseHealthPool")]
public sealed class GuideUiUseHealthPool : GuideDialog;

[TemplatePath("Guide/GuideUIStage6PlayerDialog1")]
public sealed class GuideUIStage6PlayerDialog1 : GuideDialog;

[TemplatePath("Guide/GuideUIStage6PlayerDialog2")]
public sealed class GuideUIStage6PlayerDialog2 : GuideDialog;

[TemplatePath("Guide/GuideUITipPlayerDeckZone")]
public sealed class GuideUITipPlayerDeckZone : GuideDialog;

[TemplatePath("Guide/GuideUITipPlayerGraveZone")]
public sealed class GuideUITipPlayerGraveZone : GuideDialog;

[TemplatePath("Guide/GuideUiLvlup3")]
public sealed class GuideUiLvlup3 : GuideDialog;

[TemplatePath("Guide/GuideViewCard")]
public sealed class GuideUIViewPlayerCard : GuideWindow
{
    /// <summary>Leaves when a card is lifted: it would lie on the very words that are to be read.</summary>
    public SceneObject Finger { get; set; } = null!;

    protected override void OnStarted() => this.Listen<GuideEventShowCardDetail>(detail => Finger.SetActive(!detail.IsShow));
}

/// <summary>Says nothing, and keeps clicks and keys from the game while something plays.</summary>
[TemplatePath("Guide/Cover")]
public sealed class GuideCover : GuideWindow
{
    protected override bool HasPause => false;
}

/// <summary>Its button lies over the one that ends the turn, which has to wait for the next step.</summary>
[TemplatePath("Guide/GuideRoundOver")]
public sealed class GuideUITipEndRound : GuideDialog
{
    public Button btn_func { get; set; } = null!;

    protected override void OnStarted() => btn_func.Click.Add(Manager.EndCurrentStep);
}
