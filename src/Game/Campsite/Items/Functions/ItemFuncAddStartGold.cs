/*
 * Raises the start gold of one job by the second number; if GetJob finds no such job, nothing
 * happens.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Data;

/// <summary>More gold at every start: job; count.</summary>
[ItemFuction("AddStartGold", "Job;int")]
internal sealed class ItemFuncAddStartGold() : ItemFunWithNumbers("AddStartGold", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        if (Account.GetJob(numbers[0]) is { } job)
        {
            JobDataExtern.AddGoldIncrement(job, numbers[1]);
        }
    }
}
