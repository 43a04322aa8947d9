namespace Dusmere.Guide.UI;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Words about a part of the battle's screen, to one of its four corners.</summary>
[TemplatePath("Guide/BattleTip")]
public sealed class GuideBattleTipWnd : GuideWindow
{
    private static readonly Vector2 Corner = new(220, 150);

    public enum PanelPos
    {
        Lb,
        Lt,
        Rb,
        Rt,
    }

    public GuideSpot Speech { get; set; } = null!;

    public Label TxtContent { get; set; } = null!;

    public Button btn_Back { get; set; } = null!;

    [NotAuthored]
    public Action? OnBackButton { get; set; }

    protected override Button Next => btn_Back;

    /// <param name="pos">The corner of the words that lies at the target.</param>
    /// <param name="tip">The words.</param>
    /// <param name="target">What they are about.</param>
    public void ShowTip(PanelPos pos, string tip, SceneObject? target)
    {
        TxtContent.Text = tip;
        Speech.Target = target;
        Speech.Beside = Corner * new Vector2(pos is PanelPos.Lb or PanelPos.Lt ? 1 : -1, pos is PanelPos.Lb or PanelPos.Rb ? 1 : -1);
    }

    protected override void OnStarted() => btn_Back.Click.Add(() =>
    {
        Close();
        OnBackButton?.Invoke();
    });
}

internal sealed class GuideBattleTipWndSample : WindowSample<GuideBattleTipWnd>
{
    protected override void Fill(GuideBattleTipWnd window) => window.ShowTip(GuideBattleTipWnd.PanelPos.Lb, Text("GuidePlayerHp"), null);
}
