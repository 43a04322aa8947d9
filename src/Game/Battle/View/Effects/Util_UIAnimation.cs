namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// Small movements that the replay and the HUD share: numbers and words that fly off a figure, effects on it,
/// gains that fly to their counter.
/// </summary>
public sealed partial class Util_UIAnimation : RefSingleton<Util_UIAnimation>
{
    /// <summary>What a number is copied from.</summary>
    public SceneText Number { get; set; } = null!;

    public ParabolicRandomOptions FloatTextParabolicOptions { get; } = new()
    {
        durationMin = 0.95f,
        durationMax = 1.05f,
        v0Min = new Vector3(0.3f, 2.7f, 0),
        v0Max = new Vector3(0.8f, 3.1f, 0),
        gravityMin = new Vector3(0, -5.2f, 0),
        gravityMax = new Vector3(0, -4.8f, 0),
        timeToStartFade = 0.7f,
    };

    public BuffTextPanel PlayerBuffText { get; set; } = null!;

    public BuffTextPanel EnemyBuffText { get; set; } = null!;

    /// <summary>Differences under half a point count as none.</summary>
    public static float Diff(float a, float b) => MathF.Abs(a - b) < 0.5f ? 0 : MathF.Abs(a - b);

    public static bool Greater(float a, float b) => a - b > 0.5f;

    /// <summary>
    /// Plays an effect on a side's figure. A name that only stands for a blow becomes the effect of the other figure, which deals it.
    /// </summary>
    public static void PlayBuffFx(bool aIsplayer, string aFxName, Action? onEffectPoint, Action? onEffectFinish)
    {
        if (aFxName.IsHasContent() && BattleView_FightScene.Instance is { } scene && scene.AnimatorOf(aIsplayer) is { } figure)
        {
            figure.PlayFxOnSelfBody(scene.AnimatorOf(!aIsplayer)?.selfData.Resolve(aFxName) ?? aFxName, onEffectPoint, onEffectFinish);
        }
    }

    /// <summary>Copies of the target's picture fly to it from the origin: one for a gain of 1, else as many as allowed.</summary>
    public static void TweeningAnim(SceneObject? origin, SceneObject? target, float increaseAmount, int effectItemMaxCount)
    {
        if (!origin.IsAlive() || !target.IsAlive())
        {
            Debug.LogErrorFormat("TweeningAnim {0} {1}", origin, target);
            return;
        }

        if (target.IsTweening())
        {
            return;
        }

        int count = Math.Min(effectItemMaxCount, increaseAmount > 1 ? int.MaxValue : increaseAmount > 0 ? 1 : 0);
        for (int k = 0; k < count; k++)
        {
            var copy = new SceneObject("Gain", origin) { Layer = target.Layer, LocalScale = new Vector3(0.5f) };
            copy.GetOrAddRect().SizeDelta = target.Rect?.Size ?? default;
            var picture = copy.Add<Image>();
            (picture.Sprite, picture.TakesPointer) = (target.Get<Image>()?.Sprite, false);
            copy.MoveTo(target.Position, 0.4f).SetDelay(k / 3f).OnComplete(copy.Destroy);
        }

        PunchStunScale(target);
    }

    public static void PunchStunScale(SceneObject icon)
    {
        icon.CompleteTweens(withCallbacks: false);
        icon.PunchScale(0.4f, 0.8f, 6, 0.5f);
    }

    /// <summary>Throws a number off a figure, away from its opponent. The further ones of a series fan out.</summary>
    public Tween TMTransform(HealthChangeFloatingString fs, bool isPlayer, int lastNum, Action? onFinish)
    {
        var options = FloatTextParabolicOptions;
        var text = Number.Object.Copy(Object).Get<SceneText>()!;
        text.Text = fs.content;
        text.Color = Color.Lerp(fs.displayColor, Color.White, 0.3f);
        var config = BattleConfig.Instance;
        var start = StartOfNumbers(isPlayer) + new Vector3(0, config.floatingTextHeightToRole - BattleConfig.UsualTextHeight, 0);
        var eye = BattleView_FightScene.Instance?.BattleCamera.Object.Position ?? start;
        text.Object.Position = Vector3.Lerp(eye, start, config.floatingTextDisToCamera / BattleConfig.UsualTextDistance);
        text.Object.SetActive(true);

        float seconds = options.RandomDuration;
        float size = (1 + MathF.Min(MathF.Abs(fs.number) / 50, 0.6f)) * config.floatingTextSize / BattleConfig.UsualTextSize;
        var speed = options.RandomV0 + new Vector3(Math.Max(lastNum - 1, 0) % 3 * -0.9f, 0, 0);
        text.Object.LocalScale = new Vector3(size * 1.7f);
        text.Object.ScaleTo(size, 0.2f).SetEase(Ease.OutBack);
        text.FadeTo(0, seconds * (1 - options.timeToStartFade)).SetDelay(seconds * options.timeToStartFade);
        return text.Object.DOParabolic(speed with { X = isPlayer ? -speed.X : speed.X }, options.RandomGravity, seconds).OnComplete(() =>
        {
            text.Object.Destroy();
            onFinish?.Invoke();
        });
    }

    /// <summary>Lets the text of a key rise beside a figure.</summary>
    public void DoFloatingsText(string aStr, bool isPlayer, Mood mood = Mood.Plain)
    {
        if (aStr.IsHasContent() && aStr is not ("0" or "-1"))
        {
            ShowWords(LocalizationManager.Instance.GetString(aStr), mood, isPlayer);
        }
    }

    public void ShowWords(string words, Mood mood, bool isPlayer) =>
        (isPlayer ? PlayerBuffText : EnemyBuffText).EnqueueTextAnim(words, mood);

    private static Vector3 StartOfNumbers(bool isPlayer) => BattleView_FightScene.Instance?.AnimatorOf(isPlayer) is { } role
        ? role.Object.Position + new Vector3(0, Math.Clamp(role.Figure.Height * role.Object.LocalScale.Y * 0.7f, 1, 1.8f), 0)
        : Vector3.Zero;
}
