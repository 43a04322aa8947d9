namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game;

/// <summary>Meteors of one job: job; count.</summary>
[ItemFuction("AddJobMeteor")]
internal sealed class ItemFuncAddJobMeteor() : ItemFunWithNumbers("AddJobMeteor", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        if (Account.GetJob(numbers[0]) is { } job)
        {
            JobDataExtern.AddMeteor(job, numbers[1], checkLimit: true);
            JobDataIO.Save(job, GameMode.NormalMode);
        }
    }
}
