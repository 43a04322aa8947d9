/*
 * Raises the hit point increment of one job by the second number; a job that GetJob does not find
 * is skipped.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Data;

/// <summary>More hit points at every start: job; count.</summary>
[ItemFuction("AddMaxHp", "Job;int")]
internal sealed class ItemFuncJobStartHp() : ItemFunWithNumbers("AddMaxHp", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        if (Account.GetJob(numbers[0]) is { } job)
        {
            JobDataExtern.AddMaxHpIncrement(job, numbers[1]);
        }
    }
}
