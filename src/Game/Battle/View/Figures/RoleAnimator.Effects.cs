namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

// Effects on the figure: those that play once, those that stay with a buff, and rings that count its layers.
public sealed partial class RoleAnimator
{
    private const float HeadRowSpacing = 0.4f;

    private readonly Dictionary<string, SceneObject> _loopEffectPool = [];
    private readonly List<SceneObject> _loopEffectPoolHead = [];
    private readonly Dictionary<string, List<SceneObject>> circleEffectPool = [];

    public IReadOnlyCollection<string> LoopEffects => _loopEffectPool.Keys;

    /// <summary>
    /// Plays an effect once, at the point of the figure that it names. Both actions run even when there is no such effect.
    /// </summary>
    public FXOffset? PlayFxOnSelfBody(string name, Action? onEffectPoint = null, Action? onEffectFinish = null, string? point = null)
    {
        var effect = FXPool.Instance?.FetchEffect(name);
        if (effect is not null)
        {
            // Effects are drawn for a blow that comes from the left.
            effect.SetFXTransform(Figure.PlaceOf(point ?? effect.point), isMirrored: IsPlayer && effect.isSided);
            effect.Object.GetBelow<ParticlesControl1>()?.targetTransform = scene?.AnimatorOf(!IsPlayer)?.Object;
            FXPool.PlaySoundOf(name);
        }

        After(effect?.effectPointTime ?? 0, onEffectPoint);
        After(effect?.interval ?? 0, onEffectFinish);
        return effect;
    }

    /// <summary>Keeps an effect going at a place, once however often it is asked for.</summary>
    public void AddLoopEffect(string effectName, BuffLoopEffectype place)
    {
        if (_loopEffectPool.ContainsKey(effectName)
            || Attach(effectName, place == BuffLoopEffectype.OutModel ? Object.Parent : Object) is not { } effect)
        {
            return;
        }

        _loopEffectPool[effectName] = effect;
        effect.Position = RestingPlaceOf(place);
        if (place == BuffLoopEffectype.Head)
        {
            _loopEffectPoolHead.Add(effect);
            SortHeadEffect();
        }
    }

    public void RemoveLoopEffect(string effectName)
    {
        if (_loopEffectPool.Remove(effectName, out var effect))
        {
            effect.Destroy();
            _loopEffectPoolHead.Remove(effect);
            SortHeadEffect();
        }
    }

    public void RemoveAllLoopEffect()
    {
        foreach (string name in (string[])[.. _loopEffectPool.Keys])
        {
            RemoveLoopEffect(name);
        }

        foreach (var ring in circleEffectPool.Values)
        {
            ring.ForEach(copy => copy.SetActive(false));
        }
    }

    /// <summary>Puts out what the figure's own template lets glow or shoot.</summary>
    public void DisableAllEffectsInPerfab() =>
        Object.GetAllBelow<ParticleSystem>().ForEach(static particles => particles.Object.SetActive(false));

    /// <summary>Shows so many copies of an effect on a ring, from the top clockwise; those of a greater count are kept for later.</summary>
    public void RefreshCircleEffect(string effectName, int layer, float offsetY, float r, float startAngle, float dAngle)
    {
        if (!circleEffectPool.TryGetValue(effectName, out var ring))
        {
            circleEffectPool[effectName] = ring = [];
        }

        while (ring.Count < layer && Attach(effectName, Object) is { } copy)
        {
            float angle = float.DegreesToRadians(90 - startAngle - (ring.Count * dAngle));
            copy.Position = Object.Position + new Vector3(MathF.Cos(angle) * r, (MathF.Sin(angle) * r) + offsetY, 0);
            ring.Add(copy);
        }

        for (int i = 0; i < ring.Count; i++)
        {
            ring[i].SetActive(i < layer);
        }
    }

    // An effect is as large on a mouse as on a giant.
    private static SceneObject? Attach(string effectName, SceneObject? parent)
    {
        var copy = FXPool.Find(effectName)?.Make(effectName, parent);
        copy?.WorldScale = Vector3.One;
        return copy;
    }

    // Not where the point is just now: the figure may be in the middle of a blow.
    private Vector3 RestingPlaceOf(BuffLoopEffectype place)
    {
        float height = Figure.Height * Object.LocalScale.Y;
        var middle = Object.Position + new Vector3(0, height * 0.45f, 0);
        return place switch
        {
            BuffLoopEffectype.Head => Object.Position + new Vector3(0, MathF.Min(height + 0.1f, TallestFigure - 0.2f), 0),
            BuffLoopEffectype.Foot => Object.Position,
            BuffLoopEffectype.OutModel => (Object.Parent ?? Object).Position - (Facing * (Front + 0.2f)),
            BuffLoopEffectype.LeftHand => middle - (Facing * Front * 0.6f),
            BuffLoopEffectype.RightHand => middle + (Facing * Front * 0.7f),
            _ => middle,
        };
    }

    private void SortHeadEffect()
    {
        for (int i = 0; i < _loopEffectPoolHead.Count; i++)
        {
            float aside = HeadRowSpacing * (i - ((_loopEffectPoolHead.Count - 1) / 2f));
            _loopEffectPoolHead[i].Position = RestingPlaceOf(BuffLoopEffectype.Head) + new Vector3(aside, 0, 0);
        }
    }

    private void After(float seconds, Action? action)
    {
        if (seconds <= 0)
        {
            action?.Invoke();
        }
        else if (action is not null && BattleConfig.Instance.isUsingNewEffectTimer)
        {
            Tweens.Delay(seconds, action).SetTarget(this);
        }
        else if (action is not null)
        {
            TimerManager.Instance.addDelayTimerf(seconds, _ => action(), liveWith: this);
        }
    }
}
