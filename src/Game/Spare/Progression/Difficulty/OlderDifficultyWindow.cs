namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>A choice of the level for the current job's next tale.</summary>
public abstract class OlderDifficultyWindow : PopupWindow
{
    protected OlderDifficultyWindow() => isOpaque = false;

    protected static int LevelCount => ConfigureManager.Instance.defaultConfig.OpenDifficultyNum;

    protected static JobData CurrentJob => AccountDataManager.Instance.CurrentJob!;

    protected static Sprite? LanternOf(int level) => RunIcons.Find("Difficulty", $"nandu{level + 1}");

    /// <summary>False, and nothing begins, for a level that the job has not reached.</summary>
    protected static bool TryBegin(int level)
    {
        var job = CurrentJob;
        bool isReached = level <= job.curCouldChoseMaxDifficultyLv;
        if (isReached)
        {
            UIPickCharactorsNew.AskToBegin(job, () => RunRoads.Begin(JobDataExtern.JobType(job), level));
        }

        return isReached;
    }
}
