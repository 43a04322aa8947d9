/*
 * Unlocks the talents of one hero in order of their path and writes down what each one changes.
 * Facts builds the hero who would set out and reduces him to named numbers; it is taken before and
 * after each unlocking, and the difference becomes one line. The lines together must equal the
 * row's text. Talents pile up on the same job, so each is measured on top of those before it.
 */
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
    /// <summary>
    /// A line holds a talent's name and then the facts that moved, with their change. Facts that
    /// stay the same are left out, so a side effect would appear as an extra word and fail the row.
    /// A new talent needs its line at the place its path gives it.
    /// </summary>
    [Theory]
    [InlineData(Job_Type.Warrior, """
        hp_1: life+5
        next_play: runesOfLevelAgain+1
        gold_2: goldOfMonster+2
        refresh: rerolls+1
        view: view+1
        bribe: bribes+1
        recover_1: healingOfLevel+2
        padding: life+6
        childhood: potential+1 rune_warrior_drumsticks+1
        prop_box: runeToBuy+1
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
        other_school: runesOfLevelAgain+1
        second_look: rerolls+1
        stipend: goldOfFloor+25
        sake: bribes+1
        hot_spring: healingOfLevel+2
        lacquer: life+20
        heirloom: potential+1 rune_samurai_guard+1
        peddler: runeToBuy+1
        way_back: floorsAgain+1
        thumb: card_samurai_hand_on_hilt-2 card_samurai_thumb_on_guard+2
        wake: Elementalist+1
        drill: drills+1
        lightning: card_samurai_draw_blade-2 card_samurai_lightning_draw+2
        edge: criticalDamage+25
        first_move: firstHand+1
        """)]
    [InlineData(Job_Type.Paladin, """
        leaf: life+5
        next_verse: runesOfLevelAgain+1
        lantern: view+1
        lots: rerolls+1
        tithe: goldOfFloor+35
        pardon: bribes+1
        bread: healingOfLevel+2
        mail: life+8
        primer: potential+1 rune_paladin_leaf_book+1
        stall: runeToBuy+1
        penance: floorsAgain+1
        candle: card_paladin_candle-2 card_paladin_tall_candle+2
        wake: Alchemist+1
        dawn: drills+1
        gift: card_paladin_return_gift-2 card_paladin_heavy_gift+2
        vows: drills+1
        chrism: mana+3
        """)]
    [InlineData(Job_Type.Necromancer, """
        old_bones: life+5
        reborn: runesOfLevelAgain+1
        fox_fire: view+1
        sieve: rerolls+1
        grave_goods: runeToBuy+1
        millstone: bribes+1
        splint: healingOfLevel+2
        spare_rib: life+32
        old_craft: potential+1 rune_necromancer_thread_snips+1
        long_breath: mana+3
        seventh_night: floorsAgain+1
        lace: card_necromancer_trim-2 card_necromancer_lace+2
        old_friends: psionic+6
        omen: drills+1
        green_bloom: card_necromancer_mildew-2 card_necromancer_green_bloom+2
        sixth_finger: firstHand+1
        """)]
    [InlineData(Job_Type.Elementalist, """
        paper: life+5
        view: view+1
        fresh_page: runesOfLevelAgain+1
        redo: rerolls+1
        gilt: goldOfMonster+2
        portrait: bribes+1
        drying: healingOfLevel+2
        mounting: life+6
        first_grab: potential+1 rune_elementalist_dish+1
        flea_market: runeToBuy+1
        eraser: floorsAgain+1
        cat: card_elementalist_static-1 card_elementalist_cat+1
        leftovers: elements+3
        weather: drills+1
        can: card_elementalist_ladle-1 card_elementalist_watering_can+1
        cistern: mana+1
        """)]
    [InlineData(Job_Type.Alchemist, """
        eyebrows: life+5
        recipe: runesOfLevelAgain+1
        retry: rerolls+1
        glow: view+1
        panning: goldOfMonster+2
        fools_gold: bribes+1
        salve: healingOfLevel+2
        lining: life+8
        family_colours: potential+1 rune_alchemist_palette+1
        second_hand: runeToBuy+1
        control: floorsAgain+1
        shaker: card_alchemist_shake-2 card_alchemist_shaker+2
        stock: drills+1
        taper: card_alchemist_light-2 card_alchemist_taper+2
        burner: mana+3
        bench: firstHand+1
        """)]
    public void Each_talent_changes_what_it_says_and_nothing_else(Job_Type hero, string changes)
    {
        using var game = new RunGame();
        var job = AccountDataManager.Instance.GetJob(hero)!;
        (job.isUnlock, job.HoldMeteorNum, AccountDataManager.Instance.AccountData.DarkMeteor) = (1, 200, 6);
        var found = new List<string>();
        foreach (var talent in TalentManager.Instance.AllTalentInfo(job)
            .Select(info => info.Config)
            .OrderBy(row => row.path, StringComparer.Ordinal))
        {
            var before = Facts(job);
            Assert.True(JobDataExtern.UnlockTalent(job, talent.ID));
            var after = Facts(job);
            // The keys of both sides are needed because a fact may appear or vanish; a missing one
            // counts as 0. When two copies of a card are swapped for another, the old name goes
            // from 2 to 0 and the new one from 0 to 2, which reads as -2 and +2. Old keys come
            // first, so the card lost is written before the card gained.
            var changed = before.Keys.Union(after.Keys)
                .Select(fact => (Fact: fact, By: after.GetValueOrDefault(fact) - before.GetValueOrDefault(fact)))
                .Where(change => change.By != 0);
            // The enum's name has a capital where the talent's has none, hence the comparison that
            // ignores case.
            string name = talent.name.Replace("talent_", "").Replace($"{hero}_", "", StringComparison.OrdinalIgnoreCase);
            found.Add($"{name}: {string.Join(' ', changed.Select(change => $"{change.Fact}{change.By:+0;-0}"))}");
        }

        // The lines are joined with a bare line feed, and a raw string keeps the line ends of its
        // source, so this source has to be saved with line feeds alone.
        Assert.Equal(changes, string.Join('\n', found));
    }

    /// <summary>
    /// One dictionary holds everything that can be compared. Cards, starting runes, skills and
    /// unlocked jobs are counted by name, so a talent that wakes another hero shows up as that
    /// job's name +1; the learner's own job is counted both times and cancels out. The plain
    /// numbers follow under names of their own.
    /// </summary>
    private static Dictionary<string, int> Facts(JobData learner)
    {
        // CreateHeroData is called on a clone, so that building a hero just to look at him isn't
        // done on the job that goes on learning.
        var job = learner.Clone();
        JobDataExtern.CreateHeroData(job, 0);
        var hero = job._hero!;
        var facts = hero.cards.Select(card => RunGame.Tables.GetAllCard()![card].name)
            .Concat(job.startRune.Select(rune => RunGame.Tables.GetRune(rune)!.name))
            .Concat(hero.skills.Select(skill => RunGame.Tables.GetSkill(skill.id)!.name))
            .Concat(AccountDataManager.Instance.roles.Values
                .Where(other => other.isUnlock == 1)
                .Select(other => $"{JobDataExtern.JobType(other)}"))
            .CountBy(name => name).ToDictionary();
        facts["life"] = hero.maxhp;
        facts["gold"] = hero.coin;
        facts["mana"] = hero.mp;
        facts["firstHand"] = hero.StartHandNumber;
        // Facts are whole numbers, so the factor is taken in hundredths: a rise of 0.25 reads as
        // +25. Rounding comes before the cast, which would otherwise cut 24.999 down to 24.
        facts["criticalDamage"] = (int)MathF.Round(100 * hero.criticalDamage);
        facts["psionic"] = JobDataIncrement.GetPsionicIncrement(job);
        facts["elements"] = JobDataIncrement.GetStartElementNum(job);
        facts["view"] = JobDataIncrement.GetViewIncrement(job);
        facts["goldOfMonster"] = JobDataIncrement.GetKillMonsterGoldIncrement(job);
        facts["goldOfFloor"] = JobDataIncrement.GetPassLayerGoldIncrement(job);
        // The number counts only while the feature is open. A talent that raised it but left the
        // feature closed would show no change, and its line would fail.
        facts["rerolls"] = JobDataIncrement.IsOpenRefreshCard(job) ? JobDataIncrement.GetRefreshNum(job) : 0;
        facts["bribes"] = JobDataIncrement.IsOpenBribe(job) ? 1 : 0;
        facts["healingOfLevel"] = JobDataIncrement.GetUpLvRecoverHpIncrement(job);
        facts["runesOfLevelAgain"] = JobDataIncrement.CanRefreshEquip(job) ? JobDataIncrement.GetRefreshEquipNum(job) : 0;
        facts["runeToBuy"] = JobDataIncrement.IsOpenStartRandomRune(job) ? 1 : 0;

        // It shows the rune that the same talent brings.
        facts["potential"] = JobDataIncrement.IsCombatPotentialBtnOpen(job) && job.startRune.Contains(Shown(hero)) ? 1 : 0;
        facts["floorsAgain"] = JobDataIncrement.GetBackThisFloorNum(job);
        // The drills count only if at least four buffs are there to draw from; with three in the
        // pool this is 0, whatever number the talents give.
        facts["drills"] = JobDataIncrement.GetRandomStartBuffPool(job).Count >= 4 ? JobDataIncrement.GetRandomBuffNum(job) : 0;
        return facts;
    }

    /// <summary>
    /// GetCombatPotentialId takes no hero, so the one being examined is first made the current hero
    /// in PlayerData. He stays there afterwards, and the next call replaces him.
    /// </summary>
    private static int Shown(HeroData hero)
    {
        PlayerData.Instance.heroData = hero;
        return JobDataRes.GetCombatPotentialId();
    }
}
