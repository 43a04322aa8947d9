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

    /// <summary>Runs the effects in order, each when the one before has reported its end. They are saved together.</summary>
    public void Run() => RunSave.AsOne(done =>
    {
        Effects.ForEach(static effect => effect.Prepare());
        Flow.ForEach(Effects, static (effect, next) => effect.Start(next), done);
    });
}
