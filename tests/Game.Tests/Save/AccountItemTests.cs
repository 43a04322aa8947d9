/*
 * Checks what items, job purchases, meteor limits and the monster book do to an account in an
 * AccountGame. The large theory gives the account one item and compares a short text of the
 * outcome: the first word of the expected text tells Describe which value to read, and Join writes
 * it in the same form. The remaining tests set balances or table rows by hand and call the account
 * or the hero directly. All of them work on the account singleton that AccountGame.Start has
 * initialised.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Globalization;
using System.Linq;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class AccountItemTests
{
    private const int Id = 900;

    private static AccountDataManager Account => AccountDataManager.Instance;

    /// <summary>
    /// Several rows pin a limit or a starting value: 150 job meteors stop at the configured 100, 4
    /// extra lives join the initial 2 to make 6, and 100 star dust joins the initial 50 to make
    /// 150. Parameters that cannot be read must leave the balance alone, as "many" leaves the 2
    /// lives.
    /// </summary>
    [Theory]
    [InlineData("AddBuild", "3;2;4;1", "buildGains 3 2 4")]
    [InlineData("AddDarkMeteor", "7", "DarkMeteor 7")]
    [InlineData("AddDrawCardNum", "1-5;2", "drawCardIncrement 2 2")]
    [InlineData("AddJobMeteor", "1;150", "HoldMeteorNum 100")]
    [InlineData("AddKey", "3;2", "KeyNum 2")]
    [InlineData("AddMaxHp", "1;5", "hpIncrement 5")]
    [InlineData("AddMeteor", "8;x", "CommonMeteor 8")]
    [InlineData("AddMeteor", "8;9", "CommonMeteor 0")]
    [InlineData("AddRandom", "2;3", "MapdataRandomGain 2 3")]
    [InlineData("AddStartGold", "1;6", "goldIncrement 6")]
    [InlineData("ChangeCardSkin", "1;7-8;2", "changeCardSkin 7 8 2, book 2")]
    [InlineData("ChangeStartCard", "1;7-8;2", "changeStartCard 7 8 2, book 2")]
    [InlineData("ExtraLife", "4", "resurgenceCoin 6")]
    [InlineData("ExtraLife", "many", "resurgenceCoin 2")]
    [InlineData("GetExtraLifeByDay", "1;7", "ExtraLifeWeek 1")]
    [InlineData("JobUnlock", "3", "isUnlock 1")]
    [InlineData("Skill", "1;44", "StarSkills 1 44")]
    [InlineData("SkinStamps", "3", "skinStamps 3")]
    [InlineData("StarBox", "2", "window 2")]
    [InlineData("StarDust", "100;1", "startDust 150, window 100")]
    [InlineData("StarPotion", "2;30", "potionMonth 2")]
    [InlineData("StarPotion", "2;30;1", "potionMonth 2")]
    [InlineData("UnlockCard", "5;6", "InheritCards 5 6, loot 900")]
    [InlineData("UnlockCardAndElementAffix", "6", "CanChoseeAffixType 6")]
    [InlineData("UnlockCardGrid", "1", "UnlockCardGrid 1")]
    [InlineData("UnlockRune", "5;6", "InheritRunes 5 6, loot 900")]
    [InlineData("UnlockRuneGrid", "1", "UnlockRuneGrid 1")]
    [InlineData("UpAppearance", "1", "appearLevel 1")]
    [InlineData("", "", "itemHistory 900")]
    [InlineData("NULL", "", "itemHistory ")]
    public void A_received_item_takes_effect_and_is_gone(string function, string parameters, string effect)
    {
        using var game = new AccountGame().Start();
        // Some of the rows carry bad parameters on purpose, and these are the messages they may
        // write.
        game.Expect("AddMeteor param is error", "'many'");
        AccountGame.Tables._jobStarLevels[1] = new() { [1] = new JobStarLevel { level = 1, job = 1, buff = "" } };
        AccountGame.AddItemRow(Id, function, parameters);
        // The assignment inside the call sets the repeat item to 901 and gives that same id a row,
        // whose function "NULL" does nothing that the test would notice.
        AccountGame.AddItemRow(AccountGame.Tables.defaultConfig.RepeatedlyItemID = Id + 1, "NULL");
        string window = "";
        // Some effects show themselves only as a window. The listeners keep the number that the
        // event carries, and it stays empty if no window is asked for.
        EventCenter.instance.AddListener<UIEventOpenStarBox>(e => window = Text(e.BoxType));
        EventCenter.instance.AddListener<UIEventShowStarDust>(e => window = Text(e.Num));

        Account.AddItem(Id);

        Assert.Equal(effect, Describe(effect.Split(' ')[0], window));
        // A used item may not remain in the bag, yet its id must still be known as unlocked.
        Assert.Empty(Account.AccountData.items);
        Assert.Contains(Id, Account.unlockItemDictionary.Keys);
    }

    [Fact]
    public void A_job_is_paid_for_once_and_only_with_enough_star_dust()
    {
        using var game = new AccountGame().Start();
        // Id 503 is the item of job 3, so the purchase finds a row that unlocks the Samurai.
        AccountGame.AddItemRow(503, "JobUnlock", "3");
        string? tip = null;
        EventCenter.instance.AddListener<UIEventShowTip>(e => tip = e.Key);

        // One less than the price of 30: the hero stays locked, the dust is untouched and the tip
        // names the reason.
        Account.AccountData.startDust = 29;
        Account.UnLockJob(Job_Type.Samurai, isStarUnlock: true);
        Assert.Equal(("starDustNotEnough", 0, 29), (tip, Account.GetJob(Job_Type.Samurai)!.isUnlock, Account.GetStarDust()));

        // Buying twice from 70 must leave 40. A second payment would leave 10.
        Account.AccountData.startDust = 70;
        Account.UnLockJob(Job_Type.Samurai, isStarUnlock: true);
        Account.UnLockJob(Job_Type.Samurai, isStarUnlock: true);
        Assert.Equal((1, 40), (Account.GetJob(Job_Type.Samurai)!.isUnlock, Account.GetStarDust()));
    }

    /// <summary>
    /// The job's store holds 100. From 90, the two gains of 8 are cut to 8 + 2 = 10; a store that
    /// is full, or already above its limit at 130, takes 0 and not a negative number.
    /// </summary>
    [Theory]
    [InlineData(90, 10)]
    [InlineData(100, 0)]
    [InlineData(130, 0)]
    public void A_run_collects_no_more_meteors_than_its_job_has_room_for(int held, int collected)
    {
        using var game = new AccountGame().Start();
        PlayerData.Instance.SetNormalData();
        PlayerData.Instance.JobData!.HoldMeteorNum = held;
        var hero = PlayerData.Instance.heroData!;

        HeroExtern.AddMeteor(hero, 8);
        HeroExtern.AddMeteor(hero, 8);

        Assert.Equal(collected, hero.MeteorNum);
    }

    [Fact]
    public void Book_pages_show_each_place_once()
    {
        using var game = new AccountGame().Start();
        (int Id, int Page, int Order)[] monsters = [(1, 0, 5), (2, 0, 3), (3, 0, 5), (4, -1, 1), (5, 1, 9), (6, 0, 4)];
        foreach (var (id, page, order) in monsters)
        {
            AccountGame.Tables.monsterConfig[id] = new MonsterConfig { ID = id, monsterBookType = page, monsterBookOrder = order };
        }

        // Monster 4 has page -1 and 99 has no row, so neither appears in the book. The others are
        // sorted by their order on the page: 2 at place 3 comes before 1 at place 5.
        Account.UnLockMonster([1, 4, 2, 99]);

        Assert.Equal([2, 1], Account.GetUnlockMonster()[0].Select(entry => entry.id));
        // Monster 3 is missing from the locked ones because it shares place 5 of page 0 with
        // monster 1, which is unlocked. That leaves 6 on page 0 and 5 on page 1.
        var locked = Account.GetlockMonster();
        Assert.Equal([6], locked[0].Select(entry => entry.id));
        Assert.Equal([5], locked[1].Select(entry => entry.id));
    }

    /// <summary>
    /// Reads one value of the account and writes it as the theory expects it. Indexing with [0] and
    /// Single also check the effect: they throw when nothing was added, and Single throws on a
    /// double entry too. The extra life of the week counts as 0 unless its time is set, and an
    /// unknown word throws, so a misspelt case cannot pass.
    /// </summary>
    private static string Describe(string what, string window)
    {
        var data = Account.AccountData;
        var job = Account.GetJob(Job_Type.Warrior)!;
        return what switch
        {
            "buildGains" => Join(what, job.buildGains[0].buildType, job.buildGains[0].gain!.layer, job.buildGains[0].gain!.num),
            "DarkMeteor" => Join(what, data.DarkMeteor),
            "drawCardIncrement" => Join(what, job.drawCardIncrement, Account.GetJob(Job_Type.Paladin)!.drawCardIncrement),
            "HoldMeteorNum" => Join(what, job.HoldMeteorNum),
            "KeyNum" => Join(what, data.KeyNum),
            "hpIncrement" => Join(what, job.hpIncrement),
            "CommonMeteor" => Join(what, data.CommonMeteor),
            "MapdataRandomGain" => Join(what, data.MapdataRandomGain[0].layer, data.MapdataRandomGain[0].num),
            "goldIncrement" => Join(what, job.goldIncrement),
            "changeCardSkin" or "changeStartCard" =>
                (what == "changeCardSkin" ? data.changeCardSkin : data.changeStartCard)[0] is var change
                    ? Join(what, change.fromCardId, change.toCardId, change.changeNum) + ", book " + data.unlockCards.Count
                    : "",
            "resurgenceCoin" => Join(what, data.resurgenceCoin),
            "ExtraLifeWeek" => Join(what, data.ExtraLifeWeek!.time > 0 ? data.ExtraLifeWeek.num : 0),
            "isUnlock" => Join(what, Account.GetJob(Job_Type.Samurai)!.isUnlock),
            "StarSkills" => Join(what, data.StarSkills[0].JobType, data.StarSkills[0].StarLevel),
            "skinStamps" => Join(what, data.skinStamps),
            "window" => "window " + window,
            "startDust" => Join(what, data.startDust) + ", window " + window,
            "potionMonth" => Join(what, data.potionMonth!.type),
            "InheritCards" => Join(what, [.. data.InheritCards.Select(entry => entry.id)]) + ", loot " + data.LootByItemId.Single(),
            "InheritRunes" => Join(what, [.. data.InheritRunes.Select(entry => entry.id)]) + ", loot " + data.LootByItemId.Single(),
            "CanChoseeAffixType" => Join(what, Account.GetJob(Job_Type.Elementalist)!.increment!.CanChoseeAffixType.Single()),
            "UnlockCardGrid" => Join(what, data.UnlockCardGrid.Single()),
            "UnlockRuneGrid" => Join(what, data.UnlockRuneGrid.Single()),
            "appearLevel" => Join(what, job.appearLevel),
            "itemHistory" => Join(what, [.. data.itemHistory]),
            _ => throw new ArgumentException(what),
        };
    }

    /// <summary>
    /// Without numbers the text ends in the space after the word, which is why the case with an
    /// empty history expects "itemHistory ".
    /// </summary>
    private static string Join(string what, params int[] numbers) => what + " " + string.Join(' ', numbers.Select(Text));

    /// <summary>
    /// The invariant culture keeps the texts the same whatever the machine's language settings.
    /// </summary>
    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
