namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Gives a rectangle another place on screens that are roughly 4:3.</summary>
public sealed class SpecialUIRectDataRecorder : Component, IInterfaceElement
{
    public UIAdaptInfo? Pad { get; set; }

    protected override void OnStarted()
    {
        if (MathF.Abs(Screen.Current.Ratio - ScreenManager.PadRatio) < 0.1f)
        {
            Pad?.Apply(Object);
        }
    }
}
