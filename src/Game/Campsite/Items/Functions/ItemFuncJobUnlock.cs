/*
 * Unlocks a job, saving and announcing the change only if its isUnlock was not yet 1.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;

[ItemFuction("JobUnlock", "Job")]
internal sealed class ItemFuncJobUnlock() : ItemFunWithNumbers("JobUnlock", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        if (RequireJob((Job_Type)numbers[0]) is { isUnlock: not 1 } job)
        {
            JobDataExtern.SetUnlock(job, true);
            JobDataIO.SaveProgress(job);
            Account.SaveAccountData();
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnJobDataChanged);
        }

        // Raised for a job that was open already as well, unlike OnJobDataChanged above.
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnHeroUnlock);
    }
}
