namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The makers' list, which scrolls by itself. A touch holds it; it goes on two seconds later.</summary>
[TemplatePath("PopWindow/UIProducerInfoPanel")]
public sealed class UIProducerInfoPanel : PopupWindow, IFrameHook
{
    private const float RestTime = 2;

    private Tween? scroll;
    private Routine? restart;

    /// <summary>The column that moves up behind the window of its parent.</summary>
    public SceneObject ScrollContent { get; set; } = null!;

    /// <summary>Hidden decorations, which come one a frame so that the text is there at once.</summary>
    public List<SceneObject> ObjDelayAppear { get; set; } = [];

    public Button BtnClose { get; set; } = null!;

    public float ScrollAniTime { get; set; } = 10;

    public void OnFrame()
    {
        if (Input.Current.Pointer.IsPressed)
        {
            StopScroll();
        }
        else
        {
            restart ??= StartRoutine(RestartScrollAni());
        }
    }

    protected override void OnStarted()
    {
        BtnClose.Click.Add(Close);

        InterfaceLayout.Current.Settle();
        StartScroll();
        StartRoutine(DelayAppear());
    }

    private void StopScroll()
    {
        scroll?.Stop();
        restart?.Stop();
        restart = null;
    }

    private void StartScroll()
    {
        if (ScrollContent.Rect is { } column && ScrollContent.Parent?.Rect is { } window)
        {
            scroll?.Stop();
            float end = Math.Max(column.Height - window.Height, 0);
            scroll = ScrollContent.AnchoredMoveTo(column.AnchoredPosition with { Y = end }, ScrollAniTime).SetEase(Ease.Linear);
        }
    }

    private IEnumerator<Wait> DelayAppear()
    {
        foreach (var decoration in ObjDelayAppear)
        {
            decoration.SetActive(true);
            yield return Wait.EndOfFrame;
        }
    }

    private IEnumerator<Wait> RestartScrollAni()
    {
        yield return Wait.Seconds(RestTime);
        StartScroll();
    }
}
