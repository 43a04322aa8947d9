namespace Dusmere.TalentEffect;

using System;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// One kind of entry in a talent's effect cell. It runs once, when the talent is learnt, and writes into the job's record.
/// </summary>
public interface ITalentEffect
{
    /// <summary>The entry's text is given whole, with its key. Reports its end exactly once, also of a faulty entry.</summary>
    void DoEffect(string strEffect, JobData job, TalentConfig config, Action? afterTrigger);
}
