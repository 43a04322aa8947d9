namespace Dusmere.Guide.UI;

using System;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Words about something that stands in the scene. The step hands over both.</summary>
public abstract class GuideTipBase : GuideWindow
{
    public GuideSpot Speech { get; set; } = null!;

    public Label TxtContent { get; set; } = null!;

    /// <summary>None where the player is to do something instead.</summary>
    public Button? BtnBack { get; set; }

    protected override Button? Next => BtnBack;

    public void SetTip(string content)
    {
        TxtContent.Text = content;
        LetRead();
    }

    /// <summary>What the next click does, in place of what it did before.</summary>
    public void SetNext(Action? onNext) => BtnBack?.Click.AddNewListener(() =>
    {
        Debug.Log("#GD#-2");
        if (onNext is not null)
        {
            Debug.Log("#GD#-3");
            onNext();
        }
    });

    public void SetTrackTarget(SceneObject? target) => Speech.Target = target;
}

[TemplatePath("Guide/TipRole")]
public sealed class GuideRoleTip : GuideTipBase
{
    public TweenAnimation TweenClose { get; set; } = null!;
}

/// <summary>The one window under which the hero may walk, and the map's pause be opened. Its words make room for that.</summary>
[TemplatePath("Guide/TipMove")]
public sealed class GuideTipMove : GuideTipBase, IFrameHook
{
    private WorldUI? map;

    public TweenAnimation TweenClose { get; set; } = null!;

    public override bool OnBackKey()
    {
        map.OrNone()?.SwitchPause();
        return true;
    }

    public void OnFrame() => Speech.Object.SetActive(map.OrNone() is not { SettingPanel.ActiveSelf: true });

    /// <summary>The next words are there already, with a shade of their own.</summary>
    public void FoldAway()
    {
        Speech.Shade.Object.SetActive(false);
        TweenClose.Completed.Add(Close);
        TweenClose.Play();
    }

    protected override void OnStarted() => map = GameLoop.Current.Scenes.Find<WorldUI>();
}

[TemplatePath("Guide/TipMonster")]
public sealed class GuideTipMonster : GuideTipBase;

[TemplatePath("Guide/GuideUICamsite")]
public sealed class GuideUICamsite : GuideTipBase;

[TemplatePath("Guide/GuideUiShowBoss")]
public sealed class GuideUiShowBoss : GuideTipBase
{
    protected override void OnCreated()
    {
        base.OnCreated();
        SetTrackTarget(MapGenerator.Instance?.BossNode.Object);
    }
}
