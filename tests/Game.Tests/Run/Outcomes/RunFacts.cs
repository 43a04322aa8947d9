namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using static RunGame;

/// <summary>What there is to know of a run and its hero, and of the account as far as a run changes it.</summary>
internal static class RunFacts
{
    // How a talent is kept, what only the books and the day's tasks show, and what chance alone decides.
    private static readonly string[] NotOfJob =
        ["_chapters", "_hero", "_score", "increment", "hpIncrement", "goldIncrement", "drawCardIncrement", "GetRuneHistory"];

    private static readonly string[] NotOfAccount =
        ["_achive", "DailyTaskData", "unlockCards", "unlockMonsters", "unlockRunes", "unlockItems", "InheritCards", "InheritRunes"];

    private static readonly string[] NotOfFloor =
        ["level", "gridHeight", "gridWidth", "rewardPsionicNum", "monsters", "InvisibleMonstersPool", "ChestMonstersPool", "boss", "boss2"];

    public static RecordFacts Read(RunGame game)
    {
        var (account, job) = (AccountDataManager.Instance, Run.Job);
        var facts = new RecordFacts().Add(account.AccountData, "account.", NotOfAccount)
            .Add(job, "", NotOfJob).Add(Hero, "", "battleResult", "scoreData").Add(Run.Rules, "rule.");
        foreach (var other in account.roles.Values)
        {
            facts.Count($"awake:{JobDataExtern.JobType(other)}", other.isUnlock);
        }

        JobDataIncrement.GetCanChoseAffixType(job).ForEach(kind => facts.Count($"infusion:{kind}"));
        facts.Count("showsPotential", JobDataIncrement.IsCombatPotentialBtnOpen(job) ? 1 : 0);
        if (game.Headless.Visit is { } visit)
        {
            ReadMap(facts, visit);
        }

        return facts;
    }

    /// <summary>What the hero brings into a fight beside what he has in the run, and how far the stun meter is from 100.</summary>
    public static RecordFacts ReadFight(RunGame game)
    {
        var battle = game.Headless.Battle!.Center;
        var facts = new RecordFacts();
        battle.BattleDataPlayer.buffs.ForEach(buff => facts.Count($"buff:{buff.buffID}", buff.layer));
        var skills = battle.BattleDataPlayer.heroData.skills.Select(static skill => skill.id);
        foreach (int skill in skills.Except(Hero.skills.Select(static skill => skill.id)))
        {
            facts.Count($"skill:{skill}");
        }

        facts.Count("monster.maxDizziness", battle.BattleDataMonster.heroData.maxDizziness - 100);
        return facts;
    }

    /// <summary>
    /// The windows that come until the hero can walk on, with their answers if there are several: "CardChoicePrompt(Take/Skip)". The
    /// first is given, but a level's awards are passed by.
    /// </summary>
    public static RecordFacts Answer(RunGame game)
    {
        var asked = new RecordFacts();
        AnswerAll();
        if (game.Headless.Stage.NextMap is not null)
        {
            game.Headless.Step();
            AnswerAll();
        }

        return asked;

        void AnswerAll() => game.AnswerAll(prompt =>
        {
            string[] verbs = [.. prompt.Answers.Select(static answer => answer.Verb).Distinct()];
            asked.Count(prompt.GetType().Name + (verbs.Length > 1 ? $"({string.Join('/', verbs)})" : ""));
            return prompt is LevelAwardPrompt ? prompt.Answers.Last() : prompt.Answers.First();
        });
    }

    private static void ReadMap(RecordFacts facts, Exploration visit)
    {
        facts.Count("takesBribes", visit.IsBribeOffered ? 1 : 0);
        facts.Count("hasMimics", SpecialMonsterManager.Instance.IsNeedAMonster() ? 1 : 0);
        foreach (var offer in Run.CurrentMap.GetAll(GridType.ArtifactShop).SelectMany(static shop => shop.artifactShopData!.data)
            .Where(static offer => offer.func == (int)cardFunction.Meteor))
        {
            facts.Count("meteorsOnSale", offer.ShopID);
            facts.Count("meteorPrice", BuildingsShowMgr.Instance.GetPrice(offer)!.Value);
        }

        // The floors are gone with the tale's last page.
        foreach (var floor in Run.Floor.level == ChapterDataExtern.LastPage ? [] : Run.currentChapter!.dungeons)
        {
            facts.Add(floor, $"floor{floor.level}.", NotOfFloor);
            facts.Count($"floor{floor.level}.secondBoss", floor.boss2 == 0 ? 0 : 1);
            facts.Count($"floor{floor.level}.lastBoss:{floor.boss}", floor.level == ChapterDataExtern.LastPage ? 1 : 0);
        }
    }
}
