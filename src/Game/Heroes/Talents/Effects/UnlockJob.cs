namespace Dusmere.TalentEffect;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Wakes another hero. The items that stand for the talent count as obtained, so that no shop sells him again.</summary>
[TalentEffectAttr("UnlockJob", "Job")]
public sealed class UnlockJob : TalentEffectBase
{
    protected override bool TryWrite(List<string> values, JobData job, TalentConfig config)
    {
        if (values is not [var type])
        {
            return false;
        }

        var account = AccountDataManager.Instance;
        if (account.GetJob(type.ToInt()) is { } woken && !JobDataExtern.IsUnLock(woken))
        {
            JobDataExtern.SetUnlock(woken, true);
            JobDataIO.SaveProgress(woken);
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnJobDataChanged);
        }

        account.AccountData.itemHistory.AddRange(config.equalItemId.ToIntList(';'));
        account.SaveAccountData();
        return true;
    }
}
