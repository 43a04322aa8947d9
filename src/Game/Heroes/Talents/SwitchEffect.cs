namespace Dusmere.TalentEffect;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>An effect that is its key alone: it opens something for the job.</summary>
public abstract class SwitchEffect(Action<JobIncrement> open) : TalentEffectBase
{
    protected override bool TryWrite(List<string> values, JobData job, TalentConfig config)
    {
        if (values.Count == 0)
        {
            open(job.increment ??= new JobIncrement());
        }

        return values.Count == 0;
    }
}
