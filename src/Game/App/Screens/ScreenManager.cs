namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Knows the shape of the screen, and keeps panels clear of a notch where there is one.</summary>
public sealed class ScreenManager : BehaviourSingleton<ScreenManager>
{
    public const float UICanvas_Width = Screen.ReferenceWidth;
    public const float UICanvas_Height = Screen.ReferenceHeight;
    public const float PadRatio = 4 / 3f;

    private const float NotchWidth = 44;

    private readonly List<SceneObject> needAnchorUiList = [];
    private bool isHasNotch;

    /// <summary>Width by height that the game was laid out for.</summary>
    public float StandardRatio => 2;

    /// <summary>The shape of the screen; it follows the window.</summary>
    public AspectRatio AspectRatioEditor { get; private set; } = new(Screen.Current.Width, Screen.Current.Height);

    public float currentAspectScale { get; private set; } = 1;

    public Vector2 Center => new(Screen.Current.Width / 2f, Screen.Current.Height / 2f);

    /// <summary>A notch at the left side; computers have none.</summary>
    public bool IsHasNotch
    {
        get => isHasNotch;
        set
        {
            isHasNotch = value;
            needAnchorUiList.RemoveAll(static target => !target.IsAlive());
            needAnchorUiList.ForEach(Offset);
        }
    }

    public void Init()
    {
        IsHasNotch = Device.Current.Notch > 0;
        RefreshAspectScale();
    }

    public bool IsPad() => System.Math.Abs(AspectRatioEditor.Ratio - PadRatio) < 0.001f;

    /// <summary>Measures the screen; 1 is the standard shape, narrower ones are below.</summary>
    public float RefreshAspectScale()
    {
        AspectRatioEditor = new AspectRatio(Screen.Current.Width, Screen.Current.Height);
        currentAspectScale = AspectRatioEditor.Ratio / StandardRatio;
        return currentAspectScale;
    }

    public void MarkReAnchoredScreenRot(SceneObject target)
    {
        if (target.Rect is null)
        {
            Debug.LogError("error notch: " + target.Name);
            return;
        }

        if (!needAnchorUiList.Contains(target))
        {
            needAnchorUiList.Add(target);
            Offset(target);
        }
    }

    public void ClearAnchoredScreenRot(SceneObject target)
    {
        if (needAnchorUiList.Remove(target) && isHasNotch)
        {
            target.Rect!.OffsetMin = target.Rect.OffsetMax = Vector2.Zero;
        }
    }

    protected override void OnCreated()
    {
        Screen.Current.Resized += OnResized;
        if (Host.Current is { } host)
        {
            host.FocusChanged += OnApplicationFocus;
        }
    }

    protected override void OnDestroyed()
    {
        Screen.Current.Resized -= OnResized;
        if (Host.Current is { } host)
        {
            host.FocusChanged -= OnApplicationFocus;
        }
    }

    /// <summary>Whoever comes back from elsewhere does not wait for what was asked there.</summary>
    private static void OnApplicationFocus(bool hasFocus)
    {
        Debug.Log("OnApplicationFocus");

        // A script plays on in a window that lies behind others.
        AntiAddictionManager.Instance.OnApplicationFocus(hasFocus || Host.Current is { Options.IsAutomatic: true });
        if (hasFocus)
        {
            EventCenter.instance.Raise(new UIEventCloseWaitingPop());
        }
    }

    private void OnResized() => RefreshAspectScale();

    private void Offset(SceneObject target)
    {
        if (isHasNotch)
        {
            target.Rect!.OffsetMin = new Vector2(NotchWidth, 0);
            target.Rect.OffsetMax = Vector2.Zero;
        }
    }
}
