/*
 * Shows the first value of its queued data as text, then lifts the background to Y 150 while
 * background and text fade out together.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A queued line of text that rises and fades.</summary>
[TemplatePath("base/StrQueneWindow")]
public sealed class StrQueneWindow : QueneTipWindow
{
    public Image img_back { get; set; } = null!;

    public Label txt_content { get; set; } = null!;

    protected override void OnCreated()
    {
        autoHideTime = ConfigureManager.Instance.defaultConfig.textTipTime;
        hideNeedTime = 0.5f;
        base.OnCreated();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Missing data or a null value gives an empty text; a value that isn't a string fails the
        // cast.
        txt_content.Text = (string?)data?.para[0] ?? "";
    }

    protected override void Fade(Action afterAni)
    {
        img_back.Object.AnchoredMoveTo(img_back.Object.GetOrAddRect().AnchoredPosition with { Y = 150 }, hideNeedTime);
        img_back.FadeTo(0, hideNeedTime);

        txt_content.FadeTo(0, hideNeedTime);
        // Runs as soon as the tweens have started, not when they end.
        afterAni();
    }
}
