/*
 * Reads word 1 of the command, after the key, as the share that a subclass's Apply works with.
 */
namespace Dusmere.RandomEvents.Effect;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>An effect with one share.</summary>
public abstract class RandomEventEffectFloat : RandomEventEffect
{
    public float Value { get; private set; }

    public override void Init(List<string> cmdParams) => Value = cmdParams.Float(1);
}
