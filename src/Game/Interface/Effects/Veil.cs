namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>On the dark sheet behind a window: it darkens softly, and grows light again when the window has gone.</summary>
public sealed class Veil : Component, IInterfaceElement
{
    private const float FadeTime = 0.15f;

    private Image sheet = null!;
    private float alpha;

    /// <summary>What lies behind an opaque window isn't drawn, so nothing needs to be darkened.</summary>
    private bool IsSeenThrough => alpha is > 0 and < 1 && Object.GetAbove<Window>() is not PopupWindow { isOpaque: true };

    private static Lifted Last => GameContext.Current.Get<Lifted>();

    /// <summary>A window goes. Its veil stays behind for a moment, beneath whatever window follows.</summary>
    public static void Lift(SceneObject window)
    {
        if (window.GetBelow<Veil>() is not { IsSeenThrough: true } veil || window.GetAbove<Canvas>()?.Root is not { } canvas)
        {
            return;
        }

        var own = PopupWindowManager.CreateRootCanvas(
            nameof(Veil), PopupWindowManager.GUIDE_LAYER, "WindowsLayer", canvas.Order - 1).Object;
        var left = new SceneObject(nameof(Veil), own) { Layer = own.Layer }.Add<Image>();
        left.Object.GetOrAddRect().Fill();
        left.Color = veil.sheet.Color;
        left.TakesPointer = false;
        left.FadeTo(0, FadeTime).OnComplete(own.Destroy);
        Last.Sheet = left;
    }

    protected override void OnCreated()
    {
        sheet = Get<Image>()!;
        alpha = sheet.Alpha;
    }

    protected override void OnEnabled()
    {
        if (IsSeenThrough)
        {
            // Where one window follows another it stays dark.
            sheet.Alpha = Last.Sheet.OrNone()?.Alpha ?? 0;
            Last.Sheet.OrNone()?.Enabled = false;
            sheet.FadeTo(alpha, FadeTime);
        }
    }

    private sealed class Lifted
    {
        public Image? Sheet { get; set; }
    }
}
