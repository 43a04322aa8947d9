namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// On a rune's picture, where it is gained or on offer: gold glitter for one that is found, leaves for one of the hero's own tree.
/// </summary>
public sealed class RuneViewAssist : Component, IInterfaceElement
{
    private const string PathEffectRune = "FXprefabs/UIEffects/EffectsArtifactUI";
    private const string PathEffectEquip = "FXprefabs/UIEffects/EffectsEquitmentUI";

    public SceneObject? effect { get; private set; }

    public static void AddEffect(SceneObject icon, int id, Action? after = null) => icon.GetOrAdd<RuneViewAssist>().OpenEffect(id, after);

    /// <summary><paramref name="after"/> runs also when there is no such rune.</summary>
    public void OpenEffect(int id, Action? after)
    {
        effect.OrNone()?.Destroy();
        if (ConfigureManager.Instance.GetRune(id) is { } rune)
        {
            effect = Templates.Current.Find(rune.IsEquip() ? PathEffectEquip : PathEffectRune)?.Copy(Object);
        }

        after?.Invoke();
    }
}
