namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Lets a text that is taller than its box creep upwards after a pause, from its top each time it is shown.</summary>
public sealed class ExploreViewWhenDescriptionShow : Component, IInterfaceElement
{
    private Tween? _textMoveAni;

    /// <summary>The box.</summary>
    public SceneObject TextScroll { get; set; } = null!;

    /// <summary>It hangs from the top of the box.</summary>
    public Label TextProDesc { get; set; } = null!;

    public float WaitTime { get; set; } = 1.2f;

    /// <summary>Units a second.</summary>
    public float PerMillSpeed { get; set; } = 20;

    public void KillMoveAni() => _textMoveAni?.Stop();

    protected override void OnEnabled() => StartRoutine(Scroll());

    protected override void OnDisabled()
    {
        StopRoutines();
        KillMoveAni();
        TextProDesc.Object.Rect!.AnchoredPosition = Vector2.Zero;
    }

    private IEnumerator<Wait> Scroll()
    {
        yield return Wait.Seconds(WaitTime);
        TextProDesc.FitHeight();
        float hidden = TextProDesc.Object.Rect!.Height - TextScroll.Rect!.Height;
        if (hidden > 0)
        {
            _textMoveAni = TextProDesc.Object.AnchoredMoveTo(new Vector2(0, hidden), hidden / PerMillSpeed).SetEase(Ease.Linear);
        }
    }
}
