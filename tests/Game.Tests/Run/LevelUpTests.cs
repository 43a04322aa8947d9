/*
 * Checks what follows when the hero gains levels: the row's gains, the prompts for awards and
 * runes, and the callback that lets the game go on. Levels reach the queue Run.Job._lvlups either
 * through AddExp or by being added directly, and CheckLvupData then shows them one after another.
 * The tests answer through RunGame and look at the hero, the queue and the prompt on top. A level
 * leaves the queue when it has been dealt with, and the callback runs once the queue is done.
 */
namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static RunGame;

public sealed class LevelUpTests
{
    [Fact]
    public void Several_levels_are_offered_one_by_one_and_then_the_flow_goes_on_once()
    {
        using var game = OnMap();
        int ends = 0;

        // Enough for three levels and one point over, so level 1 becomes 4 with 1 experience left.
        // The callback has to wait for the prompts.
        Run.AddExp(Run.GetExpForLevels(3) + 1, isCheckLvlUp: true, () => ends++);

        Assert.Equal((4, 1, 0), (Hero.level, Hero.exp, ends));
        Assert.Matches(
            "^LevelAwardPrompt LevelRunePrompt RuneGainNotice .*LevelAwardPrompt$",
            game.AnswerAll(static prompt => prompt.Answers.Last()));
        // One call in all, not one for each level, and nothing left waiting.
        Assert.Equal((1, false, 0), (ends, Run.IsInCheck, Run.Job._lvlups.Count));
    }

    [Fact]
    public void A_level_gives_a_healthy_hero_all_that_its_row_names()
    {
        // The check below wants every column to give something, psionic included, so the job must
        // be one whose rows do.
        using var game = OnMap(Job_Type.Necromancer);
        // Level 1 is where the hero starts, so the rows begin at 2: a highest level of 10 would
        // give the nine rows from 2 to 10.
        var rows = Enumerable.Range(2, Tables.GetMaxPlayerLevel() - 1).Select(static level => Tables.GetLevelUp(level)!).ToList();
        int[] before = Gains();

        Run.AddExp(Run.GetExpForLevels(rows.Count), isCheckLvlUp: false, null);

        // The hp column is there twice, because at full life the current life rises along with the
        // maximum. The order must match that of Gains.
        int[] named =
        [
            rows.Sum(static row => row.hp),
            rows.Sum(static row => row.hp),
            rows.Sum(static row => row.mp),
            rows.Sum(static row => row.action),
            rows.Sum(static row => row.psionic),
        ];
        // A column that adds up to 0 would pass the comparison without proving anything.
        Assert.DoesNotContain(0, named);
        Assert.Equal(named, Gains().Zip(before, static (now, then) => now - then));

        static int[] Gains() => [Hero.hp, Hero.maxhp, Hero.mp, Hero.action, Hero.psionicNum];
    }

    [Fact]
    public void Each_of_several_levels_tells_how_it_raises_the_life_that_the_hero_has_by_then()
    {
        using var game = OnMap();
        Hero.hp = 20;
        Run.AddExp(Run.GetExpForLevels(2), isCheckLvlUp: true, null);
        var first = game.Asked<LevelAwardPrompt>();
        var (before, after, _) = first.Life;
        Assert.Equal(20, before);

        // An award that heals and strengthens.
        (Hero.hp, Hero.maxhp) = (Hero.hp + 7, Hero.maxhp + 4);
        first.Pass();

        // The second level starts from the life the first one ended with plus the 7 healed
        // meanwhile, and ends at what the hero has now.
        Assert.Equal((after + 7, Hero.hp, Hero.maxhp), game.Asked<LevelRunePrompt>().Life);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(15, false)]
    public void Gold_is_taken_for_other_runes_only_where_the_tree_has_others(int level, bool isSold)
    {
        using var game = OnMap();
        (Run.Job.increment!.OpenRefreshEquip, Hero.coin) = (1, 100);
        Run.Job._lvlups.Add(new Lvlup { lvlUpId = level, canRefreshNum = 1 });
        Run.CheckLvupData(null);

        // Reroll runs before the gold is read, as the parts of a tuple are evaluated from left to
        // right.
        Assert.Equal((isSold, isSold), (game.Asked<LevelRunePrompt>().Reroll(), Hero.coin < 100));
    }

    [Fact]
    public void After_a_head_its_followers_are_offered_and_after_a_follower_the_other_heads()
    {
        using var game = OnMap();
        var heads = Run.GetPreviewTalentLv1([]);
        var followers = Run.GetPreviewTalentLv2(heads[0]);
        // Only the first two runes of an offer are held to the tree.
        Assert.All(Run.GetUpgradeRune(3, [])[..2], rune => Assert.Contains(rune, heads));

        // Learning changes what the next offers contain, so the order of these steps matters.
        Learn(heads[0]);
        Assert.All(Run.GetUpgradeRune(6, [])[..2], rune => Assert.Contains(rune, followers));

        Learn(followers[0]);
        Assert.All(Run.GetUpgradeRune(9, [])[..2], rune => Assert.Contains(rune, heads[1..]));
        Assert.Equal(Run.GetPreviewTalentLv3().Order(), Run.GetUpgradeRune(Tables.GetMaxPlayerLevel(), []).Order());

        void Learn(int rune)
        {
            // With a single rune in the prompt, answering it can teach no other.
            new LevelRunePrompt(new Lvlup { lvlUpId = 3, runes = { rune } }).Ask();
            game.AnswerAll();
        }
    }

    [Fact]
    public void An_offer_with_nothing_in_it_holds_nothing_up()
    {
        using var game = OnMap();
        // The hero already owns all that the highest level could offer, which leaves its offer
        // empty.
        Hero.EquipRunes.AddRange(Run.GetPreviewTalentLv3());
        Run.Job._lvlups.Add(new Lvlup { lvlUpId = Tables.GetMaxPlayerLevel() });
        bool hasEnded = false;

        Run.CheckLvupData(() => hasEnded = true);

        Assert.Equal((true, false, null), (hasEnded, Run.IsInCheck, game.Top));
    }

    [Fact]
    public void A_heal_is_refused_at_full_life_and_a_medicine_swapped_in_counts_as_the_choice()
    {
        using var game = OnMap();
        var rows = Tables.GetDropStaffConfig()!.Values;
        var heal = rows.First(static row => row.type == (int)StaffType.hpPerCent);
        var medicine = rows.First(static row => row.type == (int)StaffType.Medicine);
        // Differs from the offered medicine, so that the swap can be told from the last skill's
        // id.
        int other = Tables._allSkills.Values.First(skill => skill.IsMedicine() && skill.id != medicine.num).id;
        // Filled to the limit, as only then does taking a medicine ask for a swap.
        while (!HeroExtern.IsOnceSkillCountToLimit(Hero))
        {
            Hero.skills.Add(new SkillData { id = other });
        }

        int held = Hero.skills.Count;
        Run.Job._lvlups.Add(new Lvlup { lvlUpId = 2, award = { heal.ID, medicine.ID } });
        Run.CheckLvupData(null);
        var offer = game.Asked<LevelAwardPrompt>();

        // Refused at full life, and so is the swap when the old medicine is kept; the offer stays
        // open both times. Only the replacement uses it up, with the number of skills unchanged.
        offer.Take(heal);
        offer.Take(medicine);
        game.Asked<MedicineSwapPrompt>().Keep();
        offer.Take(medicine);
        game.Asked<MedicineSwapPrompt>().Replace();

        Assert.Equal("FullBlood", game.Tips[0]);
        Assert.Equal((null, 0, held, medicine.num), (game.Top, Run.Job._lvlups.Count, Hero.skills.Count, Hero.skills[^1].id));
    }

    [Theory]
    [InlineData(1, typeof(SingleAwardPrompt))]
    [InlineData(2, typeof(LevelAwardPrompt))]
    public void An_only_award_is_shown_as_one(int count, System.Type prompt)
    {
        using var game = OnMap();
        var level = new Lvlup { lvlUpId = 2 };
        level.award.AddRange(Tables.GetDropStaffConfig()!.Keys.Take(count));
        Run.Job._lvlups.Add(level);

        Run.CheckLvupData(null);

        // IsType wants the exact type, so a prompt derived from the expected one would fail.
        Assert.IsType(prompt, game.Top);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void A_level_that_was_saved_before_it_was_shown_offers_the_same_after_a_restart(int level)
    {
        using var game = OnMap();
        // Queued without awards or runes, so the offer's contents are still to be drawn when it is
        // shown.
        Run.Job._lvlups.Add(new Lvlup { lvlUpId = level });
        Run.SaveData();
        string first = OfferWithoutSaving();

        game.Restart();
        // Moves both sources of chance on, so that an equal offer has to come from what was saved
        // and not from generators that happen to stand alike.
        RandManager.Instance.Range(0, 9, isUseSeed: true);
        GlobalRandom.Current.Seed(7);

        Assert.Equal(first, OfferWithoutSaving());

        string OfferWithoutSaving()
        {
            // The prompt stays unanswered, so done isn't called and the save remains the one made
            // before the offer was shown.
            RunSave.AsOne(static done => Run.CheckLvupData(done));
            return string.Join(' ', game.Asked<LevelUpPrompt>().Answers);
        }
    }
}
