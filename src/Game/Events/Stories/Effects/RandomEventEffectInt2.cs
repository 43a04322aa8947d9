/*
 * Reads words 1 and 2 of the command, after the key, as the two numbers that subclasses use, in
 * that order.
 */
namespace Dusmere.RandomEvents.Effect;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>An effect with two whole numbers.</summary>
public abstract class RandomEventEffectInt2 : RandomEventEffect
{
    public int Value1 { get; private set; }

    public int Value2 { get; private set; }

    public override void Init(List<string> cmdParams) => (Value1, Value2) = (cmdParams.Int(1), cmdParams.Int(2));
}
