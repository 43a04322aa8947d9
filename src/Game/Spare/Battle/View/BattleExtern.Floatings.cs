namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

// Throws the numbers that the pool has collected.
public static partial class BattleExtern
{
    private const float HaltInterval = 0.25f;

    public static void PopSelfFloatings(bool isPlayer, bool isBuff)
    {
        if (FXPool.Instance is { } pool)
        {
            pool.StartRoutine(PopSelfFloatingsCo(pool.GetSelfAndClear(), isPlayer, isBuff));
        }
    }

    /// <summary>Shows one text over a side, or over the other one. A buff's rises slowly; a great loss shakes the stage.</summary>
    public static void TMTransform(FXPool.FloatingStringInfo fs, bool other, bool isPlayer, bool isBuff)
    {
        if (isBuff)
        {
            Util_UIAnimation.Instance?.ShowWords(fs.content, Mood.Plain, other != isPlayer);
        }
        else
        {
            Util_UIAnimation.Instance?.TMTransform(
                new() { number = fs.content.ToInt(), content = fs.content, displayColor = fs.displayColor }, other != isPlayer, 0, null);
        }

        if (BattleView_FightScene.Instance is { } scene)
        {
            ScreenShakes.Shake(scene.BattleCamera.Object, PlayerData.Instance.Hero.level, fs.content);
        }
    }

    private static IEnumerator<Wait> PopSelfFloatingsCo(FXPool.FloatingStringInfo[] texts, bool isPlayer, bool isBuff)
    {
        foreach (var text in texts)
        {
            TMTransform(text, other: false, isPlayer, isBuff);
            yield return Wait.Seconds(HaltInterval);
        }
    }
}
