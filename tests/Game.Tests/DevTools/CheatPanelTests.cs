/*
 * Works the cheat panels as a developer would and checks what they change in the account, the run,
 * the fight and the achievements. Open shows a window and lets it settle; Tap turns row names into
 * script lines with a pause after each. Tests of rewards and settings start from a sample stage,
 * while those of floors and fights enter a floor first and reach the panel with F1. Expected
 * values are mostly noted before the taps, because accounts and heroes are shared through static
 * instances.
 */
namespace Dusmere.Game.Tests.DevTools;

using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class CheatPanelTests
{
    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static Exploration Visit => MapGenerator.Instance!.Visit;

    [Fact]
    public void A_tap_grants_once_and_opening_the_panel_grants_nothing()
    {
        // Noted before the panel opens, because filling its rows must not set off what they grant.
        using var game = PlayedGame.On(SampleStage.Empty);
        (int stamps, int items) = (Accounts.GetSkinStamps(), Accounts.AccountData.items.Count);
        Open<UICheat>(game);
        Assert.Equal((stamps, items), (Accounts.GetSkinStamps(), Accounts.AccountData.items.Count));

        // The first row is tapped twice on purpose: it has to grant 99 each time, hence the 198
        // below.
        Tap(game, "获取99皮肤券", "获取99皮肤券", "一键解锁所有皮肤", "解锁全职业", "解锁全难度", "解锁全天赋", "解锁全图鉴", "增加金卡道具", "获得所有通关奖励");
        Assert.Equal(stamps + 198, Accounts.GetSkinStamps());
        Assert.All(ConfigureManager.Instance.GetAllSkins().Values, static skin => Assert.True(skin.IsUnlock()));
        Assert.Contains(2000, Accounts.AccountData.itemHistory);
        Assert.DoesNotContain(0, Accounts.AccountData.itemHistory);
        // The job is read back through JobDataIO, so the unlocking has to have reached the stored
        // data.
        var stored = JobDataIO.ReadJobData(Job_Type.Samurai)!;
        Assert.True(JobDataExtern.IsUnLock(stored));
        Assert.NotEmpty(stored.TalentId);
        Assert.Equal([0, 1, 2, 3], stored.GetRewardDifficulty.Order());

        // All rewards are granted already, so tapping that row again must leave the history at
        // this length.
        int granted = Accounts.AccountData.itemHistory.Count;
        (Accounts.AccountData.HasGetDayFirstReward, Accounts.AccountData.TotalOnlineTime) = (1, 7);
        Tap(game, "获得所有通关奖励", "刷新每日cd");
        Assert.Equal(granted, Accounts.AccountData.itemHistory.Count);
        Assert.Equal(0, Accounts.AccountData.HasGetDayFirstReward);
        // The daily reset clears the mark of the first reward but must not wipe the online time.
        Assert.NotEqual(0, Accounts.AccountData.TotalOnlineTime);
    }

    [Fact]
    public void The_rows_of_services_that_are_not_there_end_well()
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        var panel = Open<UICheat>(game);
        // Takes the rows from the named one to the end and splits off the advertisement, so that
        // it comes after all the others. There is no assertion: the test holds if no row throws.
        var rows = panel.group.GetAllBelow<SwitchRow>()
            .SkipWhile(static row => row.Name != "云存档功能初始化")
            .ToLookup(static row => row.Name == "播放 广告");
        foreach (var row in rows[false].Concat(rows[true]))
        {
            row.Value = true;
            game.Wait(0.1);
        }
    }

    [Fact]
    public void The_log_switches_are_noted_at_closing_and_the_next_start_is_silent_all_the_same()
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        Open<UICheat>(game);
        // The row for details shows only while the battle log is on, so the taps below switch the
        // log on, then the details, then the log off again.
        Assert.False(PlayedGame.Shows("战斗日志细节（卡）"));
        Tap(game, "战斗记录日志", "战斗日志细节（卡）", "战斗记录日志");
        game.Play("key Escape\nwait 0.1");
        // The second argument is in both cases the opposite of what is expected, so a value that
        // was never stored could not pass by falling back on it.
        Assert.Equal((false, true), (UICheat.LoadKeys(UICheat.key_battleLog, true), UICheat.LoadKeys(UICheat.key_detailLog, false)));
        // The stored key for details is true at this point, yet Init has to leave the detailed log
        // off.
        UICheat.Init();
        Assert.False(LogBattle.isLogDetail);
    }

    [Fact]
    public void The_floor_can_be_opened_begun_again_and_skipped()
    {
        using var game = new PlayedGame("EmptyScene", option: "--dev");
        new SingleFloor().Enter();
        game.Wait(5);
        // Noted so that the check after the return can show that the cheat uses up none of the
        // hero's returns.
        int returns = PlayerData.Instance.Hero.BackThisFloorNum;
        game.Play("key F1\nwait 0.4\ntap 本层作弊\nwait 0.4");
        Tap(game, "凿墙", "清除本层小怪", "打开全地图");
        Assert.Empty(Visit.Map.GetAll(GridType.Enemy));
        // The boss does not have to wake at once when the last enemy is gone, so time passes
        // before the check.
        game.Wait(6);
        Assert.True(Visit.Boss.IsAwake);

        // The return asks for confirmation. Afterwards the enemies cleared above have to be back.
        game.Play("tap 返回本层开始\nwait 0.5\ntap BtnOK\nwait 7");
        Assert.NotEmpty(Visit.Map.GetAll(GridType.Enemy));
        Assert.Equal(returns, PlayerData.Instance.Hero.BackThisFloorNum);

        Open<UICheatInside>(game);
        game.Play("tap 过层\nwait 9");
        Assert.Equal(2, Visit.Floor.level);
    }

    [Fact]
    public void A_video_pays_for_the_way_back_from_a_fight()
    {
        using var game = new PlayedGame("EmptyScene", option: "--dev");
        new SingleFloor().Enter();
        game.Wait(5);
        // With no way back left, the video has to pay: the count stays at 0 and one watched
        // advertisement is noted.
        PlayerData.Instance.Hero.BackBeforeBattleNum = 0;
        var cell = Visit.Map.GetAll(GridType.Enemy)[0];
        RunRoads.Fight(new BattleFight(cell.enermy!.monsterID) { Grid = cell });
        game.Play("until MyTurn 30\nwait 4\nkey F1\nwait 0.4\ntap 看广告回到战前\nwait 0.5\ntap BtnOK\nwait 5");
        // The map exists again, so the hero is out of the fight.
        Assert.NotNull(MapGenerator.Instance);
        Assert.Equal((0, 1), (PlayerData.Instance.Hero.BackBeforeBattleNum, PlayerData.Instance.Hero.WatchAdNum));
    }

    [Fact]
    public void The_last_page_of_the_stories_holds_the_rest_and_a_tap_tells_one()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var stories = ConfigureManager.Instance.GetAllRandomEvents();
        var list = Open<RandomEventDebugUI>(game);
        // 99 lies far beyond the end and has to stop at the last page.
        list.Turn(99);
        // Taking one off before the remainder and adding it again keeps a full last page at 30: 60
        // stories give 30, not 0, and 61 give 1.
        Assert.Equal(((stories.Count - 1) % 30) + 1, list.Grid.ChildCount);
        game.Wait(0.1);
        Tap(game, "Event" + stories.Keys.Last());
        Assert.False(list.IsAlive());
        Assert.NotNull(ScreenRunStage.Top);
    }

    [Theory]
    [InlineData(GameMode.NormalMode)]
    [InlineData(GameMode.ChallengeMode)]
    public void Ticked_achievements_change_sides_and_none_is_ever_listed_twice(GameMode mode)
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        DataCenter.Instance.ChangeGameMode(mode);
        var manager = AchievementManager.Instance;
        int count = manager.GetUnComplete().Count;
        Open<ArchiveTools>(game);
        // One achievement is ticked alone before BtnTickOpen, so if it were listed twice the total
        // would exceed count.
        Tap(game, "Achievement" + manager.GetUnComplete()[0].id, "BtnTickOpen", "BtnComplete");
        // In the challenge nothing may be completed, so the same taps have to leave the list
        // empty.
        Assert.Equal(mode == GameMode.NormalMode ? count : 0, manager.GetComplete().Count);
        Tap(game, "BtnTakeBack");
        Assert.Equal((count, 0), (manager.GetUnComplete().Count, manager.GetComplete().Count));
    }

    private static T Open<T>(PlayedGame game)
        where T : Window
    {
        var window = PlayedGame.Windows.showPopupWindow<T>()!;
        // Gives the window time to open; the rows are tapped right after this method returns.
        game.Wait(0.4);
        return window;
    }

    /// <summary>
    /// The names are tapped in the order given, and a name may be repeated: "A", "A" becomes two
    /// taps with 0.4 of waiting after each.
    /// </summary>
    private static void Tap(PlayedGame game, params string[] rows) =>
        game.Play(string.Join('\n', rows.Select(static row => $"tap {row}\nwait 0.4")));
}
