/*
 * Plays the houses of the map, such as shops, chests, the well and the chancel, and checks what
 * they cost, give and leave behind. Build turns a free cell into a house, stocks it and enters it;
 * the test then answers the prompt on top, or calls the prompt's own methods. A house that is used
 * up has turned into ground, and one that was left or refused keeps its kind. Hero, Run and Tables
 * come from RunGame and belong to the game that OnMap starts, so that call has to come first.
 */
namespace Dusmere.Game.Tests.Events;

using System;
using System.Linq;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static Dusmere.Game.Tests.Run.RunGame;

public sealed class HouseTests
{
    /// <summary>
    /// The rune that the stocked shops sell. Tests also give it to the hero beforehand to make the
    /// shop refuse.
    /// </summary>
    private const int Thimble = 1006;

    private static DefaultConfigure Settings => Tables.defaultConfig;

    /// <summary>
    /// Houses without a prompt have no answers to give, so the theories that use this list leave
    /// them out.
    /// </summary>
    public static TheoryData<GridType> Kinds => [.. Houses.All.Where(house => house.Prompt is not null).Select(house => house.Kind)];

    /// <summary>Puts a house with goods on free ground, and enters it.</summary>
    internal static GridData Build(GridType kind, Action<GridData>? stock = null)
    {
        // Takes the last free cell, so the map must have ground left.
        var cell = Run.CurrentMap.GetAll(GridType.Ground)[^1];
        // The kind has to be set before the goods, because Stock chooses them by it.
        cell.gridType = kind;
        (stock ?? Stock)(cell);
        Houses.TriggerBuild(cell);
        return cell;
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_house_stays_when_it_is_left_goes_when_it_is_used_up_and_what_is_saved_is_what_is_played(GridType kind)
    {
        using var game = OnMap();
        (Hero.coin, Hero.hp) = (2000, 10);
        var house = Build(kind);
        string before = DataCenter.Serialize(Hero);
        // The last answer is the one that leaves. The hero is compared as a whole through the
        // serialized text, so any change shows.
        game.Top!.Answers.Last().Give();
        Assert.Equal((kind, before, null), (house.gridType, DataCenter.Serialize(Hero), game.Top));

        Houses.TriggerBuild(house);
        // Kept from the open prompt and given again once the house is used up, where it must not
        // have any effect.
        var first = game.Top!.Answers.First();
        game.AnswerAll();
        string after = DataCenter.Serialize(Run.Job);
        first.Give();

        Assert.Equal(GridType.Ground, house.gridType);
        Assert.NotEqual(before, DataCenter.Serialize(Hero));
        Assert.Equal(after, DataCenter.Serialize(Run.Job));
        // The stored job has to match the played one, so nothing is lost if the game ends here.
        Assert.Equal(after, DataCenter.Serialize(JobDataIO.ReadJobData(Job_Type.Warrior)!));
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void The_sensible_player_knows_what_a_house_is_worth(GridType kind)
    {
        using var game = OnMap();
        (Hero.coin, Hero.hp) = (2000, 10);
        Build(kind);

        var answer = new SensibleRunPlayer(seed: 1).Choose(game.Top!);

        // The player may only choose among the answers that the prompt really offers.
        Assert.Contains(answer.Verb, game.Top!.Answers.Select(one => one.Verb));
    }

    [Fact]
    public void The_anvil_and_the_pool_cost_more_each_time_and_refuse_one_coin_less()
    {
        using var game = OnMap();
        var pool = Tables.GetLab(1)!;
        // The price grows by one factor with each use: base plus factor at first, base plus twice
        // the factor the second time.
        for (int use = 1; use <= 2; use++)
        {
            Pay(GridType.Anvil, Settings.AnvilBase + (use * Settings.AnvilFactor), () => game.Asked<AnvilPrompt>().Pick(101));
            // From 1 life the full healing can be read off: the fixed part plus a share of maxhp,
            // rounded down.
            Hero.hp = 1;
            Pay(GridType.HealthPool, pool.springHpAddGlod + (use * pool.springHpMulGlod), () => game.Asked<HealthPoolPrompt>().Accept());
            Assert.Equal(
                (use, 1 + pool.springHpAdd + (Hero.maxhp * pool.springHpMul / 100)),
                (Hero.cards.Count(card => card == 102), Hero.hp));
        }

        // Gives the same answer twice to one house: one coin short it is refused and the house
        // stays, and at the exact price it leaves 0 coins and bare ground. The refusal must
        // therefore keep the prompt open.
        void Pay(GridType kind, int price, Action answer)
        {
            Hero.coin = price - 1;
            var house = Build(kind);
            answer();
            Assert.Equal((price - 1, kind, HousePrompt.NoGold), (Hero.coin, house.gridType, game.Tips[^1]));
            Hero.coin = price;
            answer();
            Assert.Equal((0, GridType.Ground), (Hero.coin, house.gridType));
        }
    }

    [Theory]
    [InlineData(GridType.RuneShop)]
    [InlineData(GridType.ArtifactShop)]
    public void A_rune_that_the_hero_has_found_since_is_not_paid_for(GridType kind)
    {
        using var game = OnMap();
        Hero.coin = 500;
        var house = Build(kind);
        var buy = game.Top!.Answers.First();
        // The rune arrives after the answer was made, so the shop has to check again at the moment
        // of buying.
        Hero.EquipRunes.Add(Thimble);

        buy.Give();

        Assert.Equal((500, kind, "house_rune_refused"), (Hero.coin, house.gridType, game.Tips[^1]));
    }

    [Fact]
    public void Meteors_are_sold_one_at_a_time_and_a_purchase_that_is_cut_short_is_undone_as_a_whole()
    {
        using var game = OnMap();
        Hero.coin = 500;
        var house = Build(GridType.ArtifactShop);
        var shop = game.Asked<ShopPrompt>();
        var meteors = shop.Offers.Last();
        int left = 500 - ShopPrompt.PriceOf(meteors);

        shop.Buy(meteors);
        // For meteors ShopID is the number still on offer: Stock puts in 2, and one purchase
        // leaves 1.
        Assert.Equal((left, 1, 1), (Hero.coin, meteors.ShopID, Hero.MeteorNum));

        // Together with the meteor just bought this reaches the most that can be held, so the next
        // one is refused and costs nothing.
        Run.Job.HoldMeteorNum = Settings.MeteorMaxNum - 1;
        shop.Buy(meteors);
        Assert.Equal((left, "house_meteors_full"), (Hero.coin, game.Tips[^1]));

        // The game restarts with this purchase unfinished. Coins, rune and offer must all be back
        // as they were, while the meteor bought earlier stays paid for.
        shop.Buy(shop.Offers.First());
        game.Restart();
        Assert.Equal((left, false), (Hero.coin, Hero.EquipRunes.Contains(Thimble)));
        Assert.Equal(2, Run.currentChapter!.mapData!.allGrids[house.x].datas[house.y].artifactShopData!.data.Count);
    }

    [Fact]
    public void The_medicine_shop_gives_one_potion_and_all_the_rest()
    {
        using var game = OnMap();
        Build(GridType.AttributeShop);
        var shop = game.Asked<MedicineShopPrompt>();

        shop.Take(shop.Goods.First(MedicineShopPrompt.IsPotion));

        // Of the goods 4, 5 and 1 only 1 is left: taking one potion takes the other off the shelf
        // as well.
        Assert.Equal([1], shop.Goods.Select(row => row.ID));
    }

    [Fact]
    public void A_potion_that_is_swapped_for_leaves_its_chest()
    {
        using var game = OnMap();
        // Fills the hero's places for potions, so that taking another one has to open the swap.
        while (!HeroExtern.IsOnceSkillCountToLimit(Hero))
        {
            HeroExtern.GrantSkill(Hero, 20002, null);
        }

        var chest = Build(GridType.Chest);
        game.Asked<ChestPrompt>().Take(0);
        // Keeping the old potions leaves the new one in the chest, so it can be taken a second
        // time. Only Replace empties the chest.
        game.Asked<MedicineSwapPrompt>().Keep();
        game.Asked<ChestPrompt>().Take(0);
        game.Asked<MedicineSwapPrompt>().Replace();

        Assert.Equal((GridType.Ground, null), (chest.gridType, game.Top));
        Assert.Contains(20001, HeroExtern.GetOnceSkills(Hero));
    }

    [Fact]
    public void A_chests_healing_waits_until_the_hero_is_hurt()
    {
        using var game = OnMap();
        int healing = Tables.dropStaffConfig.Values.First(static row => row.type == (int)StaffType.hpPerCent).ID;
        var house = Build(
            GridType.Chest,
            cell => (cell.chest = new()).contents.Add(new() { type = (int)ChestContentType.DropStaff, id = healing }));
        var chest = game.Asked<ChestPrompt>();

        // The hero is at full life here, so the healing is refused, stays in the chest, and
        // leaving is the only answer offered.
        chest.Take(0);
        Assert.Equal(("FullBlood", 1, "Leave"), (game.Tips[^1], chest.Contents.Count, chest.Answers.Single().Verb));

        Hero.hp = 1;
        chest.Take(0);
        Assert.Equal((true, GridType.Ground), (Hero.hp > 1, house.gridType));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_mimic_is_fought_or_is_an_honest_chest_when_the_floor_has_none_left(bool hasMimic)
    {
        using var game = OnMap();
        // With no monster left in the pool, the chest has to open as an ordinary one.
        if (!hasMimic)
        {
            Run.Floor.ChestMonstersPool.Clear();
            Run.Floor.secene = 9;
        }

        Build(GridType.Chest, cell =>
            (cell.chest = new()).contents.Add(new() { type = (int)ChestContentType.Monster, id = BuildingsShowMgr.MimicToBeDrawn }));

        // Exactly one of the two has to happen: a fight is waiting, or the chest's prompt is on
        // top.
        Assert.Equal((hasMimic, !hasMimic), (game.Headless.Stage.NextBattle is not null, game.Top is ChestPrompt));
    }

    [Fact]
    public void The_well_never_returns_the_card_it_was_given_and_the_monastery_waits_for_who_sells_none()
    {
        using var game = OnMap();
        Hero.coin = Settings.WishingWellCostPrice;
        // The deck holds nothing but card 101, and 101 is also the result stored in the well, so
        // the well has to find another card.
        StoryEffectTests.SetDeck(101);
        Build(GridType.WishingWell, cell => cell.wishingWellData = new() { reseultCardId = 101 });
        game.AnswerAll();
        Assert.Equal(0, Hero.coin);
        int card = Assert.Single(Hero.cards, card => card != 101);

        Build(GridType.Monastery);
        game.Asked<MonasteryPrompt>().SellCard();
        // Skipping the sale must not use up the house; the second visit to the sale depends on it.
        game.Asked<MonasterySalePrompt>().Skip();
        game.Asked<MonasteryPrompt>().SellCard();
        game.Asked<MonasterySalePrompt>().Pick(card);
        // A card sells for half its cost, rounded down, and the sale closes the house.
        Assert.Equal((Tables.GetNewCard(card)!.cost / 2, 0, null), (Hero.coin, Hero.cards.Count, game.Top));
    }

    [Fact]
    public void A_rune_that_is_sold_is_gone_also_when_the_hero_began_with_it()
    {
        using var game = OnMap();
        // A rune from the start is recorded with the job, so selling has to remove it there too,
        // not only among those found later.
        int rune = Run.Job.startRune[0];

        Build(GridType.EquipShop);
        game.Asked<EquipShopPrompt>().Sell(Tables.GetRune(rune)!);

        Assert.False(JobDataRune.IsHaveRune(Run.Job, rune));
    }

    [Fact]
    public void In_the_challenge_the_chancel_opens_again_at_the_price_of_the_next_level()
    {
        using var game = OnMap(mode: GameMode.ChallengeMode);
        var (level, gold) = (Hero.level, Hero.coin);
        Build(GridType.Chancel);

        game.Asked<ChancelPrompt>().Accept();
        // Answers whatever the new level asks, with the last answer each time, until the chancel
        // is on top again.
        while (game.Top is not ChancelPrompt)
        {
            game.Top!.Answers.Last().Give();
        }

        // A hero of level 1 is now at level 2 and is offered level 3, so the price is that of
        // level + 2.
        Assert.Equal((level + 1, Tables.GetLevelUp(level + 2)!.chancelPrice), (Hero.level, game.Asked<ChancelPrompt>().CostPrice));
        Assert.InRange(Hero.coin, 0, gold + 100);
    }

    [Fact]
    public void Shops_are_stocked_by_the_seed_alone_with_no_card_twice_and_the_key_card_first()
    {
        using var game = OnMap();
        (Hero.isBrokenHeartMode, Hero.keyCardId) = (1, 901);

        // Sets the seed anew before each draw; without that the second draw would go on from where
        // the first one ended.
        int[] Draw()
        {
            RandManager.Instance.Seed = 5;
            return [.. BuildingsShowMgr.Instance.RandomShopDataNew().Select(offer => offer.ShopID)];
        }

        int[] cards = Draw();
        Assert.Equal(cards, Draw());
        Assert.Equal((901, cards.Length), (cards[0], cards.Distinct().Count()));
        // Behind the key card come six cards by rising level: three of level 1, two of level 2 and
        // one of level 3.
        Assert.Equal([1, 1, 1, 2, 2, 3], cards.Skip(1).Select(card => Tables.GetNewCard(card)!.CardLevel));
    }

    [Theory]
    [InlineData(GridType.Bandage)]
    [InlineData(GridType.BuildRecoverHp)]
    public void The_free_houses_ask_nothing_give_once_and_are_saved_as_gone(GridType kind)
    {
        using var game = OnMap();
        Hero.hp = 1;
        // The bandage raises only maxhp and leaves life at 1, while the other house heals and
        // leaves maxhp alone.
        var expected = kind == GridType.Bandage
            ? (1, Hero.maxhp + Settings.AddMaxHpValueByAd)
            : (1 + Settings.RecoverHpValueByAd, Hero.maxhp);

        var house = Build(kind, static _ => { });
        Assert.Null(game.Top);
        // After the restart the same cell is entered again. Had the house not been saved as gone,
        // it would give twice and miss the expected values.
        game.Restart();
        Houses.TriggerBuild(Run.CurrentMap!.At(house.x, house.y)!);

        Assert.Equal(expected, (Hero.hp, Hero.maxhp));
    }

    [Theory]
    [InlineData(GridType.Monastery)]
    [InlineData(GridType.AttributeShop)]
    [InlineData(GridType.BuildRecoverHp)]
    public void Who_has_no_wound_uses_up_no_healing(GridType kind)
    {
        using var game = OnMap();
        Hero.hp = Hero.maxhp;
        var house = Build(kind, static cell => (cell.lab = new()).medicamentIds.Add(1));
        // The prompts must not offer healing at all. The calls below go past the answers to show
        // that the prompts refuse it themselves; a house without a prompt skips both.
        Assert.DoesNotContain(game.Top?.Answers ?? [], static answer => answer.Verb is "RecoverHp" or "Take");

        (game.Top as MonasteryPrompt)?.RecoverHp();
        (game.Top as MedicineShopPrompt)?.Take(Tables.GetMedicament(1)!);

        Assert.Equal((kind, "FullBlood"), (house.gridType, game.Tips[^1]));
    }

    /// <summary>
    /// Gives the kinds that tests look into fixed goods, so results can be stated in advance, and
    /// leaves the others to the game's own stocking.
    /// </summary>
    private static void Stock(GridData cell)
    {
        switch (cell.gridType)
        {
            case GridType.Chest:
                (cell.chest = new()).contents.Add(new() { type = (int)ChestContentType.DropStaff, id = 104 });
                break;
            // The order matters: tests buy the rune as the first offer and the meteors as the
            // last.
            case GridType.ArtifactShop:
                (cell.artifactShopData = new()).data.AddRange(
                [
                    new() { func = (int)cardFunction.Rune, ShopID = Thimble },
                    new() { func = (int)cardFunction.Meteor, ShopID = 2 },
                ]);
                break;
            case GridType.AttributeShop:
                (cell.lab = new()).medicamentIds.AddRange([4, 5, 1]);
                break;
            case GridType.RuneShop:
                cell.runeShopData = new() { resultRuneId = Thimble };
                break;
            default:
                MapDataExtern.Stock(cell);
                break;
        }
    }
}
