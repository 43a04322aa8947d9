namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Knows the shape of the screen. How panels keep clear of a notch stands in <c>.Notch</c>.</summary>
public sealed partial class ScreenManager : BehaviourSingleton<ScreenManager>
{
    public const float PadRatio = 4 / 3f;

    /// <summary>Width by height that the game was laid out for.</summary>
    public float StandardRatio => 2;

    /// <summary>The shape of the screen; it follows the window.</summary>
    public AspectRatio AspectRatioEditor { get; private set; } = new(Screen.Current.Width, Screen.Current.Height);

    /// <summary>The shape against the standard one: 1 is the same, narrower screens are below.</summary>
    public float AspectScaleEditor { get; private set; } = 1;

    public Vector2 Center => new(Screen.Current.Width / 2f, Screen.Current.Height / 2f);

    public void Init()
    {
        LookForNotch();
        RefreshAspectScale();
    }

    public bool IsPad() => System.Math.Abs(AspectRatioEditor.Ratio - PadRatio) < 0.001f;

    /// <summary>Measures the screen.</summary>
    public float RefreshAspectScale()
    {
        AspectRatioEditor = new AspectRatio(Screen.Current.Width, Screen.Current.Height);
        AspectScaleEditor = AspectRatioEditor.Ratio / StandardRatio;
        return AspectScaleEditor;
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

    partial void LookForNotch();

    private void OnResized() => RefreshAspectScale();
}
