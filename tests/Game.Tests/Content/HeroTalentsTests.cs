namespace Dusmere.Game.Tests.Content;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Learns a hero's talents one by one, and looks at the hero who would set out after each.</summary>
public sealed class HeroTalentsTests
{
    [Theory]
    [InlineData(Job_Type.Warrior, """
        hp_1: life+5
        gold_1: gold+30
        gold_2: goldOfMonster+2
        refresh: rerolls+1
        view: view+1
        bribe: bribes+1
        recover_1: healingOfLevel+4
        padding: life+8
        glue: potion_glue+1
        recover_2: healingOfFloor+10
        back: floorsAgain+1
        brow: card_headbutt-1 card_iron_brow+1
        wake: Necromancer+1
        painted: drills+1
        roof: card_boil_over-1 card_raise_the_roof+1
        breath: mana+3
        draw: firstHand+1
        """)]
    [InlineData(Job_Type.Samurai, """
        belly_band: life+5
        far_eye: view+1
        purse: gold+30
        second_look: rerolls+1
        stipend: goldOfFloor+25
        sake: bribes+1
        hot_spring: healingOfLevel+4
        lacquer: life+6
        salve: potion_glue+1
        inn: healingOfFloor+10
        way_back: floorsAgain+1
        thumb: card_samurai_hand_on_hilt-2 card_samurai_thumb_on_guard+2
        wake: Elementalist+1
        drill: drills+1
        lightning: card_samurai_draw_blade-2 card_samurai_lightning_draw+2
        edge: criticalDamage+25
        first_move: firstHand+1
        """)]
    public void Each_talent_changes_what_it_says_and_nothing_else(Job_Type hero, string changes)
    {
        using var game = new RunGame();
        var job = AccountDataManager.Instance.GetJob(hero)!;
        (job.isUnlock, job.HoldMeteorNum, AccountDataManager.Instance.AccountData.DarkMeteor) = (1, 200, 6);
        var found = new List<string>();
        foreach (var talent in TalentManager.Instance.AllTalentInfo(job).Select(info => info.Config).OrderBy(row => row.path, StringComparer.Ordinal))
        {
            var before = Facts(job);
            Assert.True(JobDataExtern.UnlockTalent(job, talent.ID));
            var after = Facts(job);
            var changed = before.Keys.Union(after.Keys)
                .Select(fact => (Fact: fact, By: after.GetValueOrDefault(fact) - before.GetValueOrDefault(fact)))
                .Where(change => change.By != 0);
            string name = talent.name.Replace("talent_", "").Replace($"{hero}_", "", StringComparison.OrdinalIgnoreCase);
            found.Add($"{name}: {string.Join(' ', changed.Select(change => $"{change.Fact}{change.By:+0;-0}"))}");
        }

        Assert.Equal(changes, string.Join('\n', found));
    }

    private static Dictionary<string, int> Facts(JobData learner)
    {
        var job = learner.Clone();
        JobDataExtern.CreateHeroData(job, 0);
        var hero = job._hero!;
        var facts = hero.cards.Select(card => RunGame.Tables.GetAllCard()![card].name)
            .Concat(hero.skills.Select(skill => RunGame.Tables.GetSkill(skill.id)!.name))
            .Concat(AccountDataManager.Instance.roles.Values.Where(other => other.isUnlock == 1).Select(other => $"{JobDataExtern.JobType(other)}"))
            .CountBy(name => name).ToDictionary();
        facts["life"] = hero.maxhp;
        facts["gold"] = hero.coin;
        facts["mana"] = hero.mp;
        facts["firstHand"] = hero.StartHandNumber;
        facts["criticalDamage"] = (int)MathF.Round(100 * hero.criticalDamage);
        facts["view"] = JobDataIncrement.GetViewIncrement(job);
        facts["goldOfMonster"] = JobDataIncrement.GetKillMonsterGoldIncrement(job);
        facts["goldOfFloor"] = JobDataIncrement.GetPassLayerGoldIncrement(job);
        facts["rerolls"] = JobDataIncrement.IsOpenRefreshCard(job) ? JobDataIncrement.GetRefreshNum(job) : 0;
        facts["bribes"] = JobDataIncrement.IsOpenBribe(job) ? 1 : 0;
        facts["healingOfLevel"] = JobDataIncrement.GetUpLvRecoverHpIncrement(job);
        facts["healingOfFloor"] = (int)MathF.Round(100 * JobDataIncrement.GetPassDungeonRecoverHpIncrement(job));
        facts["floorsAgain"] = JobDataIncrement.GetBackThisFloorNum(job);
        facts["drills"] = JobDataIncrement.GetRandomStartBuffPool(job).Count == 4 ? JobDataIncrement.GetRandomBuffNum(job) : 0;
        return facts;
    }
}
