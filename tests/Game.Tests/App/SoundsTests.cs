/*
 * Listens to what the game plays: windows as they open, cards as they are drawn, effects in a
 * fight, and the music around victory and defeat. Nothing is heard for real; the tests look at
 * Audio.Current.Playing between frames and waits and tell sounds from music by their bus. A sound
 * stays in that list while it plays, so tests that count over many frames gather the instances and
 * not the names.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class SoundsTests
{
    /// <summary>Covers, films and pictures to share; and the card in large, which is heard by the touch on it.</summary>
    private static readonly string[] Silent =
    [
        nameof(UICardDetailPanel), "GuideCover", "MovieWindow", "ScrollPageTool", "UIBadEndGameMovie",
        "UIBattleClearBg", "UIEmptyWin", "UIEndGameMovie", "UILockScreen", "UIMainMenu", "UIMask",
        "UIPassShare", "UIShare", "UIShare_PassChapter", "UIStartGameMovie", "UITapToStart", "UIWait",
    ];

    public static TheoryData<SampleStage> Stages => [.. Enum.GetValues<SampleStage>()];

    /// <summary>
    /// Evaluated anew at each use, so two readings with a wait between them can differ; a test that
    /// needs one fixed moment copies it into an array.
    /// </summary>
    private static IEnumerable<string> Heard =>
        Audio.Current.Playing.Where(static sound => sound.Bus == Audio.Current.Sounds).Select(static sound => sound.Name);

    /// <summary>
    /// Opens every sample of one stage in a single game and gathers the failures in wrong, so that
    /// one run names all windows at fault instead of the first.
    /// </summary>
    [Theory]
    [MemberData(nameof(Stages))]
    public void A_window_is_heard_as_it_opens_and_each_sound_of_it_once(SampleStage stage)
    {
        using var game = PlayedGame.On(stage);
        var wrong = new List<string>();
        foreach (var sample in WindowSamples.All()
            .Where(sample => sample.Stage == stage && !sample.WindowType.Name.StartsWith("PieceStand", StringComparison.Ordinal)))
        {
            // Stops what the window before has left, since its sounds would be counted for this
            // one. The copy keeps the loop valid if stopping takes a sound out of the list.
            foreach (var earlier in Audio.Current.Playing.ToArray())
            {
                earlier.Stop(fadeOut: false);
            }

            game.Wait(0.1);
            var window = sample.Open();
            game.Wait(0.1);
            string[] heard = [.. Heard];
            // A window that is silent after 0.1 seconds gets 0.3 more, as its sound may come late.
            game.Wait(heard.Length == 0 ? 0.3 : 0);
            // Two kinds of fault: a name playing twice at once, and no sound at all from a window
            // that is not listed in Silent. The second test reads Heard again, after the extra
            // wait, while the first uses the earlier copy.
            if (heard.Distinct().Count() != heard.Length || (!Heard.Any() && !Silent.Contains(sample.Name)))
            {
                wrong.Add($"{sample}: {string.Join(", ", heard)}");
            }

            window.Close();
            // A window still alive after Close gets a second to go, so that it does not overlap
            // the next sample.
            game.Wait(window.IsAlive() ? 1 : 0);
        }

        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    [Fact]
    public void What_joins_a_window_later_is_heard_as_it_comes()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var window = (UIFirstPassDiffReward)WindowSamples.Find(nameof(UIFirstPassDiffReward))!.Open();
        // The icon is shown by hand, so the test does not depend on what the reward holds. Its
        // sound must be absent after 0.5 seconds and there after 0.8.
        window.AffixIcon.Object.SetActive(true);
        game.Wait(0.5);
        Assert.DoesNotContain("FX/GetRune", Heard);
        game.Wait(0.3);
        Assert.Contains("FX/GetRune", Heard);
    }

    [Fact]
    public void Every_card_that_is_drawn_is_heard()
    {
        using var fight = new FightFixture();
        var heard = new HashSet<SoundInstance>();
        int kept = fight.Hero.cardHands.Count;
        fight.Battle.Events.Raise(new BattleEventPlayerRoundEnd());
        fight.Until(
            () =>
            {
                // The same sound is met on many frames but enters the set once, while two cards
                // give two instances of one name. Their number must match the growth of the hand
                // from kept.
                heard.UnionWith(Audio.Current.Playing.Where(static sound => sound.Name == "FX/choupaizu"));
                return fight.Battle.CurrentRoundNum == 2 && fight.Scene.Stage!.IsIdle;
            },
            "the next turn");
        Assert.Equal(fight.Hero.cardHands.Count - kept, heard.Count);
    }

    [Theory]
    [InlineData(Job_Type.Warrior, "RandomFreezeCard;1;1", "Ice")]
    [InlineData(Job_Type.Warrior, "SetNextCardTwice;1;0", "Buff")]
    [InlineData(Job_Type.Warrior, "SetAllCardCost;1", "Buff")]
    [InlineData(Job_Type.Warrior, "AddMaxAction;1", "Buff")]
    [InlineData(Job_Type.Warrior, "ChangeStunCount;-1@Enemy", "Clank")]
    [InlineData(Job_Type.Paladin, "AddBuff;307;1", "Buff")]
    [InlineData(Job_Type.Necromancer, "AddBuff;44001;1", "Mark")]
    [InlineData(Job_Type.Alchemist, "AddBuff;233781;1", "Pour")]
    [InlineData(Job_Type.Alchemist, "AddBuff;233781;4", "Spill,Pour,Pour,Pour")]
    public void What_changes_in_a_fight_is_heard_and_by_one_sound(Job_Type job, string effect, string sounds)
    {
        using var fight = new FightFixture(job);
        // Lets the sounds of the fight's beginning pass, so that they are not taken for those of
        // the effect.
        fight.Game.Wait(2);
        var heard = new List<SoundInstance>();
        string target = effect.Contains('@', StringComparison.Ordinal) ? "Enemy" : "Self";
        fight.Battle.Logic.Execute(fight.Hero.Effect(effect.Split('@')[0], target), fight.Hero);
        for (int i = 0; i < 2 * Host.FrameRate; i++)
        {
            fight.Host.Frame();
            // Except leaves out instances already noted but not further ones of the same name,
            // which is how "Spill,Pour,Pour,Pour" can show three pours.
            heard.AddRange(Audio.Current.Playing.Except(heard).Where(static sound => sound.Bus == Audio.Current.Sounds));
        }

        Assert.Equal(sounds, string.Join(',', heard.Select(static sound => sound.Name["FX/".Length..])));
    }

    [Theory]
    [InlineData("FunctionNULL", 0)]
    [InlineData("DrawCard;3", 0)]
    [InlineData("DrawCard;3", 1)]
    public void The_monster_has_burnt_before_the_fanfare_whatever_the_last_card_does_besides(string besides, int speed)
    {
        using var table = new CardTable();
        Preferences.Current.SetInt(BattleAnimData.key_battleSpeed, speed);
        table.Card(2, "PhysicalDamage;999@Enemy", besides);
        // The whole deck is card 2, so whatever is drawn first is the deadly card with its
        // additional effect.
        table.Start([2, 2, 2, 2, 2, 2, 2, 2, 2, 2]);
        table.Cards.PlayCard(table.Hero.cardHands[0]);
        var heard = new List<string>();
        table.Fight.Until(
            () =>
            {
                // Names repeat here while a sound goes on, which does no harm: only the first
                // entry is compared, and it must be FX/Die.
                heard.AddRange(Heard.Where(static name => name is "FX/Die" or "FX/Victory"));
                return heard.Contains("FX/Victory");
            },
            "the fanfare");
        Assert.Equal("FX/Die", heard[0]);
    }

    [Fact]
    public void After_the_fanfare_the_page_is_heard_beneath_the_rewards()
    {
        using var fight = new FightFixture();
        WindowSamples.Find(nameof(UIBattleclearNew))!.Open();
        fight.Game.Wait(4);
        // Single also demands that no second piece of music runs beside this one; the range then
        // wants it turned down but not silent.
        var music = Assert.Single(Audio.Current.Playing, static sound => sound.Bus == Audio.Current.Music);
        Assert.Equal("BGM/Forest", music.Name);
        Assert.InRange(music.Volume, 0.1f, 0.9f);
    }

    [Fact]
    public void After_a_defeat_a_quiet_tune_is_all_that_plays_until_the_score_has_been_read()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        new DefeatPrompt(isGiveUp: false).Ask();
        game.Wait(5);
        // The music is paused, not stopped, and the lament is the only sound. The same must hold
        // ten seconds into the score panel.
        Assert.Equal((true, "FX/Lament"), (Audio.Current.Music.IsPaused, Assert.Single(Heard)));

        game.Play("tap AbandonBtn\nuntil UIScorePanel\nwait 10");
        Assert.Equal((true, "FX/Lament"), (Audio.Current.Music.IsPaused, Assert.Single(Heard)));
    }
}
