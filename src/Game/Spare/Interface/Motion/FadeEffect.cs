namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

public static class FadeEffect
{
    /// <summary>Fades a group in a straight line; runs on the object that starts it.</summary>
    public static IEnumerator<Wait> FadeCanvas(AlphaGroup canvas, float startAlpha, float endAlpha, float duration, Action? callback = null)
    {
        float start = Time.Now;
        while (Time.Now < start + duration)
        {
            canvas.Alpha = float.Lerp(startAlpha, endAlpha, (Time.Now - start) / duration);
            yield return Wait.EndOfFrame;
        }

        canvas.Alpha = endAlpha;
        callback?.Invoke();
    }
}
