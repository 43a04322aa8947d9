/*
 * Spares effects that ask nothing the callback: they implement the shorter Gain, and done is
 * called after it returns.
 */
namespace Dusmere.RuneEffect;

using System;
using System.Collections.Generic;

/// <summary>An effect that is over at once.</summary>
internal abstract class InstantEffect(int parameters, bool isStrict = false) : GainEffect(parameters, isStrict)
{
    protected sealed override void Gain(List<string> given, Action done)
    {
        Gain(given);
        done();
    }

    protected abstract void Gain(List<string> given);
}
