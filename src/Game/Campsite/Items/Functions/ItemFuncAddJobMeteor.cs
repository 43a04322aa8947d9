/*
 * Adds meteors to the job named by the first number, with the limit check on, then saves that
 * job's progress rather than the account.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Meteors of one job: job; count.</summary>
[ItemFuction("AddJobMeteor", "Job;int")]
internal sealed class ItemFuncAddJobMeteor() : ItemFunWithNumbers("AddJobMeteor", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        var job = RequireJob((Job_Type)numbers[0]);
        JobDataExtern.AddMeteor(job, numbers[1], checkLimit: true);
        JobDataIO.SaveProgress(job);
    }
}
