namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game;

/// <summary>More buildings of a kind on a floor: building; floor; count; job.</summary>
[ItemFuction("AddBuild", "BuildingType;int;int;Job")]
internal sealed class ItemFuncAddBuild() : ItemFunWithNumbers("AddBuild", 4)
{
    protected override void Trigger(List<int> numbers)
    {
        if (Account.GetJob(numbers[3]) is { } job)
        {
            JobDataExtern.AddBuild(job, numbers[0], numbers[1], numbers[2]);
            JobDataIO.SaveProgress(job);
        }
    }
}
