namespace Dusmere.Data;

using Dusmere.Game;
using Dusmere.QellData;

public static partial class JobDataExtern
{
    /// <summary>Drops an offer of the run in play unchosen, and shows the next one.</summary>
    public static void RemoveLevelUp(JobData job, Lvlup lp)
    {
        job._lvlups.Remove(lp);
        PlayerData.Instance.SaveData();
        PlayerData.Instance.CheckLvupData(null);
    }
}
