namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Dusmere.RuneEffect;

/// <summary>Lets runes do their work. Their offer pools stand beside this file.</summary>
public sealed partial class RuneManager : Singleton<RuneManager>
{
    private const string UnknownKey = "Can not found the rune Effect :[{0}]";

    private readonly Dictionary<string, IRuneEffect> allEffects = [];

    public RuneManager() => RuleTable.Fill(allEffects);

    /// <summary>What the rune does when it is gained, entry after entry.</summary>
    public void TriggerEffect(Rune rune, Action? afterTrigger) =>
        Flow.ForEach(
            EffectEntries.Read(rune.effect, allEffects, UnknownKey),
            (entry, next) => entry.Effect.DoEffect(entry.Text, rune, next),
            afterTrigger);

    /// <summary>The key of the tip that tells why the rune would do nothing for the hero now; none when it does something.</summary>
    public string? WhyUseless(Rune rune)
    {
        string? reason = null;
        foreach (var (effect, text) in EffectEntries.Read(rune.effect, allEffects, UnknownKey))
        {
            if (effect.WhyUseless(text) is not { } why)
            {
                return null;
            }

            reason ??= why;
        }

        return reason;
    }

    /// <summary>What the rune does to the battle's copy of the hero.</summary>
    public void TriggerCombatEffect(int runeID, HeroData hero)
    {
        foreach (var (effect, text) in EffectEntries.Read(ConfigureManager.Instance.GetRune(runeID)?.effect, allEffects, UnknownKey))
        {
            effect.DoCombatEffect(text, hero);
        }
    }
}
