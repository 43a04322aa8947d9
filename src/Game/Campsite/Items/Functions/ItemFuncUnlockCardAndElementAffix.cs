/*
 * Raises the number of affix types the Elementalist may choose by the row's one number, then saves
 * that job's progress; without a record of the job it throws before the increment.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>The Elementalist may choose one more element affix.</summary>
[ItemFuction("UnlockCardAndElementAffix", "int")]
internal sealed class ItemFuncUnlockCardAndElementAffix() : ItemFunWithNumbers("UnlockCardAndElementAffix", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        var job = RequireJob(Job_Type.Elementalist);
        JobDataIncrement.AddCanChoseAffixType(job, numbers[0]);
        JobDataIO.SaveProgress(job);
    }
}
