/*
 * Drives the developer's battle tools in a running game: the window of battle switches, the
 * automatic player, the bench that inspects fighters, and the stored test set-ups. Each test
 * starts its own game, acts through script lines or direct calls, and compares what the managers
 * then hold. The managers are reached through static instances, so the steps within a test build
 * on one another and their order counts.
 */
namespace Dusmere.Game.Tests.DevTools;

using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Xunit;

public sealed class BattleToolTests
{
    [Fact]
    public void Each_switch_of_the_battle_has_a_setting_of_its_own_and_shows_it_when_opened_again()
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        bool[] before = Values(Open());
        // Flips one switch at a time and reads all of them from a newly opened window. Two
        // switches on one setting would show two changes.
        for (int i = 0; i < before.Length; i++)
        {
            Open()[i].Value = !before[i];
            // The inequality flips only place i: with before [true, false] and i = 1, the expected
            // values are [true, true].
            Assert.Equal(before.Select((value, place) => value != (place == i)), Values(Open()));
            Open()[i].Value = before[i];
        }

        // The window is still open from the last call of Open. In the label checked below, the
        // value stands between the two ends of the range.
        var slider = PlayedGame.Windows.GetTopWindow()!.Object.FindBelow("操作：手牌打牌高度")!;
        slider.Need<Slider>("Slider").Value = 4.5f;
        Assert.Equal(4.5f, BattleConfig.Instance.heightPlayCard);
        Assert.Equal("操作：手牌打牌高度: 0.5 - 4.5 - 8", slider.Need<Label>("Label").Text);

        static bool[] Values(SwitchRow[] rows) => [.. rows.Select(static row => row.Value)];

        // Closes the popup first, so the values come from a new opening and not from the rows just
        // set. Rows whose lever is inactive are no switches here.
        static SwitchRow[] Open()
        {
            PlayedGame.Windows.HidePopupWindow(true);
            return
            [
                .. PlayedGame.Windows.showPopupWindow<UIScriptableTest>()!.Object.GetAllBelow<SwitchRow>()
                    .Where(static row => row.Lever.ActiveSelf),
            ];
        }
    }

    [Fact]
    public void A_test_fight_leaves_the_saves_alone_and_the_automatic_player_stops_at_a_missing_card()
    {
        using var game = new PlayedGame("Campsite_new", option: "--dev");
        game.Play("wait 1\nkey F1\nwait 0.4\ntap DeveloperBench/BtnFight\nuntil MyTurn 20\nwait 4");
        Assert.IsType<MemoryPreferenceStore>(Preferences.Current);

        var (tests, monster) = (TestConfigManager.Instance, BattleDataCenter.Instance.BattleDataMonster.heroData);
        // Enough life to outlast the run: the range below asks that the monster has lost at least
        // 14 and is still alive.
        monster.hp = monster.maxhp = 500;
        (tests.testNum, tests.timeMax) = (2, 0.2f);
        tests.AutoPlayCards();
        game.Wait(22);
        Assert.Equal((0, false), (tests.testNum, tests.isHasError));
        Assert.InRange(monster.hp, 1, 486);

        // With -5 as the card, the run stops early: testNum stays at 19 and isHasError is set,
        // while the run above counted down to 0 without an error.
        tests.Rewind([-5]);
        tests.AutoPlayCards();
        game.Wait(6);
        Assert.Equal((19, true), (tests.testNum, tests.isHasError));
    }

    [Fact]
    public void The_bench_inspects_both_fighters_and_wipes_the_buff_icons()
    {
        using var game = new PlayedGame("EmptyScene", option: "--dev");
        BattleView_FightScene.FightNow(SingleFight.Parse("warrior:1101").Prepare());
        game.Wait(6);
        var battle = BattleDataCenter.Instance;
        var row = ConfigureManager.Instance.GetAllBuff()!.Values.First(BattleUI_BaseRoleBuff.IsListed);
        battle.BattleDataPlayer.AddBuff(row.id, 1);
        game.Play("key F1\nwait 0.4\ntap 再触发战斗开始\nwait 2");
        var buffs = GameLoop.Current.Scenes.Find<BattleUI_PlayerBuff>()!;
        // Makes sure that there are icons to wipe; without them the empty list at the end would
        // prove nothing.
        buffs.Refresh(battle);
        Assert.NotEmpty(buffs.BuffIconList);
        game.Play("key F1\nwait 0.4\ntap 清空Buff图标\nwait 0.4");
        Assert.Empty(buffs.BuffIconList);

        game.Play($"key F1\nwait 0.4\ntap 战斗检视\nwait 0.4\ntap {row.name}({row.id})\ntap MonsterTag\nwait 0.1");
        Assert.Equal($"{battle.BattleDataMonster.heroData.hp}", PlayedGame.TextOf("Attributes/hp/value"));
    }

    [Fact]
    public void Stored_set_ups_keep_their_form_and_a_damaged_one_gives_way_to_the_start_values()
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        var store = Preferences.Current;
        // Only hp is stored, so hpmax has to come from the start values. The text for TestBuff
        // below is cut off and cannot be parsed.
        store.SetString("TestPlayerData", """{"role":{"hp":7}}""");
        store.SetString("TestBuff", "{cut");
        var data = (TestBattleData)new SceneObject("Data").Add(new TestBattleData { Enabled = false });
        Assert.Equal((7, 100), (data.player.role.hp, data.player.role.hpmax));
        Assert.False(store.Has("TestCardAction"));

        // Enabling works like a button: it stores the set-ups and falls back to false. Until then
        // nothing has been written, as the check before shows.
        data.Enabled = true;
        Assert.False(data.Enabled);
        Assert.Equal("""{"buffID":4,"function":"NULL","IsTarget":true,"enable":false}""", store.GetString("TestBuff"));
        TestConfigManager.Instance.Destroy();
        Assert.Equal("""{"playerTestCardIDs":[],"isPlayerUseTestCard":false}""", store.GetString("DeckTestKey"));
    }
}
