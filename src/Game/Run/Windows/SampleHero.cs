/*
 * Fills the current run's hero with numbers, cards, runes and skills, so that sample windows have
 * something to show.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

/// <summary>For samples: makes the run's hero one who has come a long way.</summary>
internal static class SampleHero
{
    public static void Season()
    {
        var (run, tables) = (PlayerData.Instance, ConfigureManager.Instance);
        var hero = run.Hero;
        // Season itself sets level 11, so a second call stops here and adds no cards or runes
        // twice.
        if (hero.level > 1)
        {
            return;
        }

        (hero.level, hero.exp, hero.hp, hero.maxhp, hero.coin, hero.MeteorNum, hero.resurgenceNum) = (11, 14, 73, 118, 236, 18, 1);
        (run.Job.increment ??= new JobIncrement()).OpenCombatPotentialBtn = 1;
        hero.scoreData = new NewScoreData
        {
            KillMonsterNum = 17,
            killEliteMonster = 3,
            KillBossNum = 3,
            LimitTurnNumWin = 6,
            LimitHpDecreaseWin = 9,
        };
        // Keeps places 0, 3, 6 and so on, which makes 12 out of 36 ids.
        hero.cards.AddRange(SampleCards.Ids(36).Where(static (_, place) => place % 3 == 0));
        hero.EquipRunes.AddRange(tables.GetRuneConfig()!.Values
            .Where(static rune => !rune.IsInSkillTree()).Take(7)
            .Select(static rune => rune.ID));
        // The second talent is looked up under the first. The indexing needs at least two first
        // talents and one that follows heads[0].
        var heads = run.GetPreviewTalentLv1([]);
        hero.EquipRunes.AddRange([heads[0], run.GetPreviewTalentLv2(heads[0])[0], heads[1]]);
        foreach (var skill in tables._allSkills.Values)
        {
            HeroExtern.AddSkill(hero, SkillDataExtern.CreateSkillData(skill.id), null, isNeedPop: false);
        }
    }
}
