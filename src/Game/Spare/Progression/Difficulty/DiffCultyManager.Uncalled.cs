/*
 * Tells whether a job's passed difficulties contain a given level.
 */
namespace Dusmere.Difficulty;

using Dusmere.QellData;

public sealed partial class DiffCultyManager
{
    public bool CanGetDiffReward(JobData job, int diffLv) => job.PassDiffuculty.Contains(diffLv);
}
