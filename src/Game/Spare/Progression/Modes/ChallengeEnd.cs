namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.ProtoConfig;

/// <summary>The two ways on from a challenge that is over.</summary>
public static class ChallengeEnd
{
    public static int Price => GameModes.Price(GameMode.ChallengeMode, (Job_Type)Accounts.CurrentJob!.jobType);

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    public static void GoHome()
    {
        ClearRun();
        RunRoads.GoHome();
    }

    /// <summary>A new challenge with the same hero; false, and nothing changes, when its fee cannot be paid.</summary>
    public static bool TryAgain()
    {
        int hero = Accounts.CurrentJob!.jobType;
        if (!Accounts.TryUseStarDust(Price))
        {
            return false;
        }

        ClearRun();
        RunRoads.Begin((Job_Type)hero, 0, GameMode.ChallengeMode);
        return true;
    }

    private static void ClearRun()
    {
        ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(Accounts.CurrentJob));
        JobDataIO.Save(Accounts.CurrentJob, GameMode.NormalMode);
    }
}
