/*
 * Raises drawCardIncrement of several jobs by one amount: "1-2;3" adds 3 to jobs 1 and 2, saving
 * each job separately.
 */
namespace Dusmere.Item;

using Dusmere.Game;

/// <summary>More cards in the first hand of every battle: jobs; count.</summary>
[ItemFuction("AddDrawCardNum", "Job-...;int")]
internal sealed class ItemFuncAddDrawCardNum : IItemFunBase
{
    public void Trigger(string param)
    {
        var parts = param.ToParaList(';');
        if (parts.Count != 2)
        {
            Debug.LogErrorFormat("AddDrawCardNum param is error! [{0}] ", param);
            return;
        }

        int add = parts[1].ToInt();
        foreach (int jobType in parts[0].ToIntList('-'))
        {
            // An id for which GetJob gives null is passed over, and the remaining jobs still get
            // theirs.
            if (AccountDataManager.Instance.GetJob(jobType) is { } job)
            {
                job.drawCardIncrement += add;
                JobDataIO.SaveProgress(job);
            }
        }
    }
}
