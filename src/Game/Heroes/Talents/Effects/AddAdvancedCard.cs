namespace Dusmere.TalentEffect;

using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>From now on the job gets the second card wherever it would get the first.</summary>
[TalentEffectAttr("AddAdvancedCard", "NewCard-NewCard")]
public sealed class AddAdvancedCard : TalentEffectBase
{
    protected override bool TryWrite(List<string> values, JobData job, TalentConfig config)
    {
        if (values is not [var pair] || pair.ToIntList('-') is not [var from, var to])
        {
            return false;
        }

        JobDataIncrement.AddAdvancedCardIncrement(job, new AdvancedCard { fromId = from, toId = to });
        AccountDataManager.Instance.UnLockCard([to, from]);
        AccountDataManager.Instance.SaveAccountData();
        return true;
    }
}
