namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.QellData;

public sealed partial class PlayerData
{
    /// <summary>When the chapter's last boss is beaten, begins the end of the run and says so.</summary>
    public bool CheckPassClear()
    {
        var accounts = AccountDataManager.Instance;
        accounts.ReFreshDayFirstReward();
        if (!ChapterDataExtern.IsLastLevel(currentChapter) || CurrentMap?.isBossDead != 1)
        {
            return false;
        }

        if (DataCenter.Instance.IsChanllengeMode())
        {
            Hero.HasCalculate = Hero.CalculateResult = 1;
            SaveData();
            if (Hero.ChallengeRewardId != 0)
            {
                AccountDataExtern.UseChallengeReward(accounts.AccountData, Hero.ChallengeRewardId);
            }
        }

        Announce(DataChangeType.OnPassBrokenState);
        EventCenter.instance.Raise(new CompleteDifficulty(Hero.difficulty));
        if (DataCenter.Instance.IsNorMalMode())
        {
            Announce(DataChangeType.OnDailyTaskPassDiff, Hero.difficulty);
        }

        new ChapterClearPrompt().Ask();
        return true;
    }
}
