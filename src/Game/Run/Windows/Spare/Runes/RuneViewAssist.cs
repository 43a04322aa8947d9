namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>On a rune's picture: the glitter of a rune that is gained, golden for an artifact and blue for equipment.</summary>
public sealed class RuneViewAssist : Component, IInterfaceElement
{
    private const string PathEffectRune = "FXprefabs/UIEffects/EffectsArtifactUI";
    private const string PathEffectEquip = "FXprefabs/UIEffects/EffectsEquitmentUI";

    public SceneObject? effect { get; private set; }

    public static void AddEffect(SceneObject icon, int id, Action? after = null) => icon.GetOrAdd<RuneViewAssist>().OpenEffect(id, after);

    /// <summary><paramref name="after"/> runs also when there is no such rune.</summary>
    public void OpenEffect(int id, Action? after)
    {
        if (ConfigureManager.Instance.GetRune(id) is { } rune)
        {
            effect = Templates.Current.Find(rune.IsEquip() ? PathEffectEquip : PathEffectRune)?.Copy(Object);
        }

        after?.Invoke();
    }
}
