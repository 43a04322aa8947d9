namespace Dusmere.Game;

using Dusmere.Data;

public sealed partial class PlayerData
{
    /// <summary>When the chapter's last boss is beaten, begins the end of the run and says so.</summary>
    public bool CheckPassClear()
    {
        AccountDataManager.Instance.ReFreshDayFirstReward();
        if (!ChapterDataExtern.IsLastLevel(currentChapter) || CurrentMap?.isBossDead != 1)
        {
            return false;
        }

        if (DataCenter.Instance.IsChanllengeMode())
        {
            CalculateChallengeMode(isWin: true);
        }

        Announce(DataChangeType.OnPassBrokenState);
        EventCenter.instance.Raise(new CompleteDifficulty(Hero.difficulty));
        new ChapterClearPrompt().Ask();
        return true;
    }

    /// <summary>Notes how a challenge has ended, and saves; a won one gives its reward.</summary>
    public void CalculateChallengeMode(bool isWin)
    {
        RunSave.Note(hero => (hero.HasCalculate, hero.CalculateResult) = (1, isWin.ToInt()));
        if (isWin && Hero.ChallengeRewardId != 0)
        {
            AccountDataExtern.UseChallengeReward(AccountDataManager.Instance.AccountData, Hero.ChallengeRewardId);
        }
    }
}
