namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// What <c>--ledger</c> prints: a line whenever the player's holdings or his situation change. Who kills the program knows
/// from it what the next start has to find.
/// </summary>
public sealed class Ledger
{
    public const string Mark = "ledger\t";

    /// <summary>A save may follow its cause by a few frames.</summary>
    private const int FramesToRest = 10;

    private (Situation Situation, string Holdings) seen;
    private int framesSeen;

    public enum Situation
    {
        /// <summary>Something is under way, of which nothing need be stored yet.</summary>
        Busy,

        /// <summary>A tale waits for an answer; what led to the question may be stored or not.</summary>
        Asked,

        /// <summary>A tale waits on its map, and all is stored.</summary>
        OnMap,

        /// <summary>All is stored.</summary>
        InCamp,
    }

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    // At the end of the frame, before its save: no state is on the disk that has not been told.
    public static void Keep() => GameLoop.Current.BeforeDraw += new Ledger().Look;

    /// <summary>The purses of the account, and what each hero owns for good and in his run.</summary>
    public static string Holdings()
    {
        var account = Accounts.AccountData;
        return $"dust {account.startDust} meteors {account.CommonMeteor}+{account.DarkMeteor}"
            + $" stamps {account.skinStamps} keys {account.KeyNum}+{account.MagicKey}"
            + $" coins {account.resurgenceCoin} opened {account.LootByItemId.Count} clears {account.passAllChapterNum} | "
            + string.Join(" | ", OfferedJobs.All
                .Select(static hero => Accounts.GetJob(hero.Job)!)
                .Select(static job => $"{job.HoldMeteorNum} talents {job.TalentId.Count}{RunOf(job)}"));
    }

    private static string RunOf(JobData job) => RunRoads.CanContinue(job) && job._hero is { } hero
        ? $" floor {JobDataChapter.GetCurrentChapter(job)!.level} level {hero.level}+{hero.exp}"
            + $" gold {hero.coin} meteors {hero.MeteorNum} life {hero.maxhp}"
            + $" cards {string.Join(',', hero.cards)} runes {string.Join(',', hero.EquipRunes)} skills {hero.skills.Count}"
        : "";

    private static Situation Now() =>
        PassCloudManager.Instance.IsPassing || !DataCenter.Instance.IsNorMalMode() ? Situation.Busy
        : ScreenRunStage.Top is { } prompt ? (prompt.Answers.Skip(1).Any() ? Situation.Asked : Situation.Busy)
        : MapGenerator.Instance is { Visit: not null, playerAgent.IsWalking: false } map && map.Get<FindPath>()!.IsOpen ? Situation.OnMap
        : CampsiteManager.Find() is not null ? Situation.InCamp
        : Situation.Busy;

    private void Look()
    {
        if (seen.Holdings is null && CampsiteManager.Find() is null)
        {
            return;
        }

        // Without a window the game runs a hundred times as fast as a player's, and would leave the disk far behind.
        GameContext.Current.Find<FilePreferenceStore>()?.WaitForWrite();
        var now = (Situation: Now(), Holdings: Holdings());
        (framesSeen, seen) = (now == seen ? framesSeen + 1 : 0, now);
        if (framesSeen == 0 || (framesSeen == FramesToRest && now.Situation != Situation.Busy))
        {
            Console.Out.Write($"{Mark}{(framesSeen == 0 ? Situation.Busy : now.Situation)}\t{now.Holdings}\t\n");
        }
    }
}
