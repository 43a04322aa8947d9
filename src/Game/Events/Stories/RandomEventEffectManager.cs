namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.RandomEvents.Effect;

/// <summary>All story commands by their keys. Each entry is a pattern, of which every use in a cell gets its own copy.</summary>
public sealed class RandomEventEffectManager : Singleton<RandomEventEffectManager>
{
    public RandomEventEffectManager()
    {
        RuleTable.Fill(Effects);
        RuleTable.Fill(Conditions);
        RuleTable.Fill(PreChecks);
    }

    internal Dictionary<string, RandomEventEffect> Effects { get; } = [];

    internal Dictionary<string, RandomEventCondition> Conditions { get; } = [];

    internal Dictionary<string, RandomEventPreCheck> PreChecks { get; } = [];

    public RandomEventEffect? CreateEffect(List<string> paras)
    {
        if (paras.Count == 0)
        {
            return null;
        }

        if (Effects.TryGetValue(paras[0].ToUpperInvariant(), out var effect))
        {
            return (RandomEventEffect)effect.With(paras);
        }

        Debug.LogErrorFormat("can not found the random effect [{0}]", paras[0]);
        return null;
    }
}
