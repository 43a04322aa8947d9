namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Values that change gradually on the screen: a number that counts up, a material that fades, a bar that overflows.</summary>
public static partial class BattleExtern
{
    /// <summary>Counts a text up to a target, quickly at first, while another counts down what is still to come.</summary>
    public static IEnumerator<Wait> ChangeNum(int origin, int target, Label originText, Label? addText = null, string? symbol = null)
    {
        for (float rest = target - origin; rest >= 1;)
        {
            rest -= rest * Time.Delta;
            originText.Text = $"{target - (int)rest}{symbol}";
            addText?.Text = $"{(int)rest}{symbol}";
            yield return Wait.Seconds(0);
        }
    }

    /// <summary>
    /// Moves a number of a material by a step each frame, after a moment. It takes over from an earlier fade of that material.
    /// </summary>
    public static Tween MaterialFade(Material mt, string property, float resultAlpha, float step)
    {
        GameLoop.Current.Tweens.Stop(mt);
        float seconds = MathF.Abs(resultAlpha - mt.GetNumber(property)) / step / Time.Clock.StepRate;
        return mt.NumberTo(property, resultAlpha, seconds).SetEase(Ease.Linear).SetDelay(0.1f).SetTarget(mt);
    }

    /// <summary>A bar runs full and starts anew at its result, while the paler bar behind it drains to the same place.</summary>
    public static Tween ImageRiseThenDrop(Image p_Fill, Image p_Mid, float result, float finishTime)
    {
        p_Mid.Fill = 1;
        return p_Fill.FillTo(1, (1 - p_Fill.Fill) * finishTime / 2).SetEase(Ease.Linear).OnComplete(() =>
        {
            p_Fill.Fill = result;
            p_Mid.FillTo(result, finishTime / 2).SetEase(Ease.Linear);
        });
    }
}
