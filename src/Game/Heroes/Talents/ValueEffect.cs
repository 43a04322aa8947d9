namespace Dusmere.TalentEffect;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>An effect with one value, a whole number or a fraction, which it hands to an operation on the job.</summary>
public abstract class ValueEffect<T>(Action<JobData, T> write) : TalentEffectBase where T : INumber<T>
{
    protected override bool TryWrite(List<string> values, JobData job, TalentConfig config)
    {
        if (values is not [var value])
        {
            return false;
        }

        write(job, typeof(T) == typeof(int) ? T.CreateChecked(value.ToInt()) : T.CreateChecked(value.ToFloat(0)));
        return true;
    }
}
