namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

public static partial class HeroExtern
{
    /// <summary>Exchanges a held skill for another; only a lasting one is worth a notice.</summary>
    public static void ReplaceSkill(HeroData hero, int removeId, int addId, bool isNeedPop)
    {
        var tables = ConfigureManager.Instance;
        if (tables.GetSkill(removeId) is not null && tables.GetSkill(addId) is { } added
            && hero.skills.Find(skill => skill.id == removeId) is { } held)
        {
            hero.skills.Remove(held);
            hero.skills.Add(new SkillData { id = addId });
            Flow.AskIf(isNeedPop && !added.IsMedicine(), () => new SkillGainNotice(added), static () => { });
        }
    }

    /// <summary>Draws the reward of a challenge among those that the job has not won yet; 0 when it has them all.</summary>
    public static void InitChanllengeModeReward(HeroData hero, JobData jobdata)
    {
        var due = ConfigureManager.Instance.GetAllChallengeDrops().Values
            .Where(row => row.job.ToIntList('|').Contains(hero.job) && !jobdata.challengeAwardIdList.Contains(row.ID))
            .ToList();
        hero.ChallengeRewardId = due.RandomPop(due.ConvertAll(static row => row.weigh))?.ID ?? 0;
    }
}
