namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Where the effects of a battle come from, by the names of their templates. Those on the figures are kept and used again; those on
/// other things are made anew. An effect that is missing holds nothing up: its end is reported all the same.
/// </summary>
public sealed partial class FXPool : RefSingleton<FXPool>
{
    private readonly Dictionary<string, List<FXOffset>> effectsPool = [];

    /// <summary>The template of an effect; none, and a line in the log, when there is none.</summary>
    public static Template? Find(string name) => Templates.Current.Find("FXprefabs/" + name);

    /// <summary>The sound that the table gives an effect, else the one of its own name.</summary>
    public static void PlaySoundOf(string name)
    {
        string sound = ConfigureManager.Instance.GetSoundEffectMapByEffect(name);
        AudioManager.Shot(sound.IsHasContent() ? sound : name);
    }

    /// <summary>
    /// Reads all effects and the pictures that come and go in every turn beforehand, so that the first blow doesn't have to.
    /// </summary>
    public static void LoadAllTheEffects()
    {
        Debug.Log("LoadAllTheEffects  Num:" + Templates.Current.FindAll("FXprefabs").Count());
        SpriteSets.Current.Preload("Effects");
        Array.ForEach(["Blows", "Battle", "Hud"], SpriteSets.Current.Upload);
    }

    /// <summary>An idle copy of an effect, which plays from now on and is put away after its time. The caller places it.</summary>
    public FXOffset? FetchEffect(string name)
    {
        if (!effectsPool.TryGetValue(name, out var copies))
        {
            effectsPool[name] = copies = [];
        }

        var effect = copies.Find(static copy => !copy.Object.ActiveSelf);
        if (effect is null && (effect = Find(name)?.Make(name, Object).GetOrAdd<FXOffset>()) is not null)
        {
            copies.Add(effect);
        }

        if (effect is not null)
        {
            effect.Object.SetActive(true);
            Tweens.Delay(effect.interval, () => effect.Object.SetActive(false)).SetTarget(effect);
        }

        return effect;
    }

    /// <summary>Plays on something that may move, in its units and before its camera.</summary>
    public void PlayEffectsByName(string effectName, SceneObject anchor, Action? finishCallback) =>
        Play(effectName, anchor, finishCallback)?.GetAllBelow<Visual>(includeHidden: true)
            .ForEach(visual => visual.Object.Layer = anchor.Layer);

    private SceneObject? Play(string effectName, SceneObject parent, Action? finishCallback)
    {
        var copy = Find(effectName)?.Make(effectName, parent);
        if (copy is not null)
        {
            PlaySoundOf(effectName);
        }

        Tweens.Delay(copy is null ? 0 : copy.Get<FXOffset>()?.interval ?? 1, () =>
        {
            copy.OrNone()?.Destroy();
            finishCallback?.Invoke();
        }).SetTarget(this);
        return copy;
    }
}
