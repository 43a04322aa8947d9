/*
 * Reads word 1 of the command, after the key, as the number that subclasses use; a failed read is
 * logged and does not stop the effect from being created.
 */
namespace Dusmere.RandomEvents.Effect;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>An effect with one whole number; without it, it runs with 0.</summary>
public abstract class RandomEventEffectInt : RandomEventEffect
{
    public int Value { get; private set; }

    public override void Init(List<string> cmdParams)
    {
        if (cmdParams.TryInt(1) is { } value)
        {
            Value = value;
        }
        else if (cmdParams.Count < 2)
        {
            // Kept apart because with fewer than two words there is no cmdParams[1] to log.
            Debug.LogErrorFormat("int parse error!  type [{0}]", GetType().DisplayName());
        }
        else
        {
            Debug.LogErrorFormat("int parse error! para [{0}], type [{1}]", cmdParams[1], GetType().DisplayName());
        }
    }
}
