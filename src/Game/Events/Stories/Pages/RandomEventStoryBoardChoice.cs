namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.RandomEvents.Effect;

/// <summary>One outcome of a button: what stands between two bars of its cell.</summary>
public sealed class RandomEventStoryBoardChoice
{
    public List<RandomEventCondition> Conditions { get; } = [];

    public List<RandomEventEffect> Effects { get; } = [];

    /// <summary>Tests every condition, also after one has failed: the number of draws must not depend on the purse.</summary>
    public bool Passes(RandomEventMessage msg)
    {
        bool passes = true;
        foreach (var condition in Conditions)
        {
            passes &= condition.PassCheck(msg);
        }

        return passes;
    }

    /// <summary>Runs the effects in order, each when the one before has reported its end.</summary>
    public void Run()
    {
        Effects.ForEach(static effect => effect.Prepare());
        RunFrom(0);
    }

    private void RunFrom(int index)
    {
        if (index < Effects.Count)
        {
            Effects[index].Start(() => RunFrom(index + 1));
        }
    }
}
