namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

public sealed partial class RuneManager
{
    private static readonly string[] DeckEffects = ["upgradeCard", "deleteCard", "copyCard", "CreatCard"];

    /// <summary>Whether the rune changes the deck when it is gained.</summary>
    public static bool IsHaveOtherEffect(Rune rune) =>
        Array.Exists(DeckEffects, key => rune.effect?.Contains(key, StringComparison.Ordinal) == true);

    /// <summary>Runs a rune's effects, unless all of them belong to a battle.</summary>
    public void TriggerSkillRuneEffect(int skillId)
    {
        if (ConfigureManager.Instance.GetRune(skillId) is { } rune
            && rune.effect.ToParaList('|').Exists(static entry => !entry.Contains("Combat", StringComparison.Ordinal)))
        {
            TriggerEffect(rune, null);
        }
    }
}
