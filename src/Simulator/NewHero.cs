namespace Dusmere.Simulator;

using Dusmere.Data;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The hero with which a job starts its first run.</summary>
internal static class NewHero
{
    public static HeroData Of(int job)
    {
        // A new player's account: nothing earned yet changes the start.
        AccountDataManager.Instance.AccountData = new AccountData();
        var record = new JobData { jobType = job };
        JobDataExtern.CreateHeroData(record, 0);
        return record._hero!;
    }
}
