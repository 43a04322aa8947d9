namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// One of the three tips of a very first battle. It counts as shown only when it is dismissed, and then asks for the next.
/// </summary>
public abstract class BattleSceneTip : Component, IInterfaceElement
{
    private const float SwingSeconds = 0.5f;

    private bool isAsked;

    public Button TapBG { get; set; } = null!;

    public SceneObject Container { get; set; } = null!;

    public AlphaGroup Arrow { get; set; } = null!;

    /// <summary>How far the arrow swings to each side.</summary>
    public Vector2 Swing { get; set; }

    /// <summary>Seconds between the request and the tip.</summary>
    public float Delay { get; set; }

    /// <summary>Seconds for which it takes no click.</summary>
    public float Patience { get; set; }

    protected static NewbieGuideManager Flags => NewbieGuideManager.Instance;

    protected abstract bool IsDue { get; }

    public void ShowTip()
    {
        if (IsDue && !isAsked)
        {
            isAsked = true;
            StartRoutine(Show());
        }
    }

    public void SetTipStatus()
    {
        StopRoutines();
        Input.Current.Pointer.SpendClick();
        Container.SetActive(false);
        OnDismissed();
    }

    protected virtual void OnShown()
    {
    }

    protected abstract void OnDismissed();

    private IEnumerator<Wait> Show()
    {
        if (Delay > 0)
        {
            yield return Wait.Seconds(Delay);
        }

        Container.SetActive(true);
        OnShown();
        Tweens.Delay(Patience, () => TapBG.Click.AddNewListener(SetTipStatus)).SetTarget(Object);

        // Out in sight, and back unseen.
        var home = Arrow.Object.LocalPosition;
        for (int way = 1; ; way = -way)
        {
            Arrow.FadeTo(way > 0 ? 1 : 0, SwingSeconds);
            Arrow.Object.LocalMoveTo(home + new Vector3(Swing * way, 0), SwingSeconds);
            yield return Wait.Seconds(SwingSeconds);
        }
    }
}
