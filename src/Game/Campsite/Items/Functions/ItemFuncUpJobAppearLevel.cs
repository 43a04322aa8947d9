/*
 * Raises the appearance level of the job that the row's number names; the update event goes out
 * even when the account has no such job.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game;

[ItemFuction("UpAppearance", "Job")]
internal sealed class ItemFuncUpJobAppearLevel() : ItemFunWithNumbers("UpAppearance", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        if (Account.GetJob(numbers[0]) is { } job)
        {
            JobDataExtern.UpAppearLevel(job);
        }

        EventCenter.instance.Raise(new UIEventUpdateAppearence());
    }
}
