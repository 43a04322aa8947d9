namespace Dusmere.TalentEffect;

using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Fills the pool from which buffs are drawn when a fight begins. Each value is buff-layers-weight.</summary>
[TalentEffectAttr("AddRandomBuff", "Buff-int-int;...")]
public sealed class AddRandomBuff : TalentEffectBase
{
    protected override bool TryWrite(List<string> values, JobData job, TalentConfig config)
    {
        foreach (string value in values)
        {
            if (value.ToIntList('-') is [var buff, var layers, var weight])
            {
                JobDataIncrement.AddRandomBuff(job, buff, layers, weight);
            }
            else
            {
                Complain(config);
            }
        }

        return values.Count > 0;
    }
}
