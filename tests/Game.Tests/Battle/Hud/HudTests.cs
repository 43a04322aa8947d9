/*
 * Checks that the HUD of a fight shows what the rules hold and reacts rightly to pointer, keys and
 * speed. Each test opens a FightFixture and changes the battle through HudFixture.Do, raised
 * events or scripted input. It then lets the view follow before it reads texts, pictures and
 * active elements by their path. CatchUp matters because the rules are ahead of the screen: a
 * comparison made before it would meet a half-played state.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class HudTests
{
    [Fact]
    public void Once_the_replay_has_caught_up_the_hud_shows_the_rules_state()
    {
        using var fight = new FightFixture();
        int[] monsters = [.. ConfigureManager.Instance.GetAllMonster().Keys];
        int[] cards = [.. ConfigureManager.Instance.newCardConfig.Keys.Where(id => id is > 100 and < 900)];
        for (int seed = 0; seed < Repeats.Of(60); seed++)
        {
            // Monster, deck and fight are all drawn from the one seed, so a failing round can be
            // repeated with its number alone.
            var chance = new SeededRandom(seed);
            fight.Open(
                new SingleFight(Job_Type.Warrior, monsters[chance.Next(0, monsters.Length)], seed),
                hero => hero.cards.AddRange(Enumerable.Range(0, 12).Select(_ => cards[chance.Next(0, cards.Length)])));
            // Even seeds play at speed 0 and odd ones at speed 1, so both ways of showing are
            // covered.
            BattleAnimData.Instance!.Speed = seed % 2;
            // A fight that isn't decided after 16 moves is left for the next seed.
            for (int move = 0; move < 16 && !fight.IsOver; move++)
            {
                // Takes the first card that can be played and ends the turn when there is none, so
                // every move changes something.
                if (fight.Hero.cardHands.Find(card => card.Result.IsCanPlay()) is { } card)
                {
                    fight.Battle.Events.Raise(new BattleEventPlayerPlayCard(card));
                }
                else
                {
                    fight.Game.Play("tap BtnEndTurn");
                }

                fight.CatchUp();
                Assert.Equal(fight.StateByTheRules(), fight.StateOnScreen());
            }
        }
    }

    [Fact]
    public void Every_hero_reads_his_resource_from_his_own_board()
    {
        (Job_Type Job, string Buffs, string Texts, string Pictures)[] boards =
        [
            (Job_Type.Warrior, "999021;3", "蓝怒", "Blue Blue Blue"),
            (Job_Type.Warrior, "999021;3 999011;6", "6 红怒", "Red"),
            (Job_Type.Samurai, "11102;2", "剑气 魔气", "Sword Demon Demon"), // His start rune lights the first sword.
            (Job_Type.Paladin, "309;2 1308;1 310;1", "2/3 0/4 0/3 0/3", "yongqi"),
            (Job_Type.Necromancer, "44001;2 44002;1", "2 1 0 0 7", "MarkBone"),

            // The red that leaves is his start rune's.
            (Job_Type.Alchemist, "23382;2 233784;1 233781;1 233781;-1", "11", "shiji-lv shiji-hong shiji-kong shiji-kong"),
        ];
        using var fight = new FightFixture();
        foreach (var (job, buffs, texts, pictures) in boards)
        {
            // The 7 points are the last number that the Necromancer's board is expected to show.
            fight.Open(new SingleFight(job, 1101), hero => hero.psionicNum = 7);
            fight.Do([.. buffs.Split(' ').Select(buff => "AddBuff;" + buff)]);

            // Only the pictures that stand for the resource are compared, in the order of the
            // scene tree; the others on the board are left out by name.
            var signs = fight.Hud("JobFeature").GetAllBelow<Image>()
                .Where(image => image.Name is "Lit" or "Icon" or "Vessel" || image.Name.StartsWith("Face", StringComparison.Ordinal));
            Assert.Equal((texts, pictures), (fight.Reads("JobFeature"), string.Join(' ', signs.Select(image => image.Sprite!.Name))));
            Assert.Equal(job == Job_Type.Warrior, fight.Hud("Stun/Gong").IsActive);
        }
    }

    [Fact]
    public void The_banner_of_a_turn_gives_way_to_a_hand_that_reaches_for_a_card()
    {
        using var fight = new FightFixture();
        // "gone" comes before "until", so that the banner awaited is the one of the next turn and
        // not one still on the screen. The hand then reaches for the card while that banner is
        // showing.
        fight.Game.Play("tap BtnEndTurn\ngone PlayerTurnUI\nuntil PlayerTurnUI 20\n"
            + "wait 0.9\npoint Hand/Slot0\nbutton down\npoint 0 200\nwait 0.1");
        Assert.True(BattleView_CardEvent.IsInDragging);
    }

    /// <summary>The pause, or the page of a pile, opened just before the turn begins.</summary>
    [Theory]
    [InlineData("BtnMainMenu")]
    [InlineData("PlayerDeck")]
    public void Neither_the_banner_nor_a_notice_lies_over_what_the_player_has_opened(string button)
    {
        using var fight = new FightFixture();
        fight.Game.Play($"tap BtnEndTurn\nwait 0.3\ntap {button}\nuntil PlayerTurnUI 20");
        BuffInUI.Instance!.ActiveCannotPlayWindow("");
        // Looks every 0.1 seconds for as long as the banner exists. It has to stay folded to a
        // width of 0 all the time, while the notice is hidden only by the page of the pile.
        while (InputScript.Find("PlayerTurnUI/MainPanel") is { } banner)
        {
            Assert.Equal((0, button != "PlayerDeck"), (banner.LocalScale.X, fight.Hud("CannotPlay").IsActive));
            fight.Game.Wait(0.1);
        }
    }

    [Fact]
    public void A_potion_is_drunk_through_its_panel_but_not_once_the_turn_has_ended()
    {
        // With 30 HP there is room to heal, and the second potion is kept for the end of the test.
        using var fight = new FightFixture(prepare: hero =>
        {
            hero.hp = 30;
            hero.skills.AddRange([new SkillData { id = 20001 }, new SkillData { id = 20001 }]);
        });
        // Pressing puts the light out; letting go opens the panel, which Escape closes again
        // without opening the pause behind it.
        fight.Game.Play("point Potion0\nbutton down\nwait 0.1");
        Assert.False(fight.Hud("Potion0/Light").IsActive);
        fight.Game.Play("button up\nwait 0.4\nkey Escape\nwait 0.1");
        Assert.True(fight.Hud("Potion0/Light").IsActive);
        Assert.False(fight.Hud("SkillConfirm").IsActive || fight.Hud("Settings").IsActive);
        // The second click of a double click must not close the panel that the first one opened.
        fight.Game.DoubleClick("Potion0");
        Assert.True(fight.Hud("SkillConfirm").IsActive);
        fight.Game.Play("key Escape\nwait 0.4");

        fight.Game.Play("tap Potion0\nwait 0.4\ntap BtnFire");
        fight.CatchUp();
        Assert.True(fight.Hero.heroData.hp > 30);
        Assert.False(fight.Hud("Potion0/Icon").IsActive);

        fight.Game.Play("tap Potion1\nwait 0.4");
        // Both handlers are called directly with no frame between them, so the confirmation comes
        // when the turn has ended but the panel may still be open.
        fight.Hud("EndTurn").Get<BattleUI_EndTurnButtonView>()!.OnBtnEndTurn();
        fight.Hud("SkillConfirm").Get<SkillConfirmUI>()!.OnBtnFire();
        // One of the two potions was drunk before; exactly one left means that the late
        // confirmation used up nothing.
        Assert.Single(fight.Hero.heroData.skills, skill => skill.id == 20001);
    }

    [Fact]
    public void A_potion_shines_only_while_its_panel_would_take_it()
    {
        using var fight = new FightFixture(prepare: static hero => hero.skills.Add(new SkillData { id = 20001 }));
        Assert.False(fight.Hud("Potion0/Light").IsActive);

        // The effect goes to the hero himself, since Do takes "Self" when no target is given. Only
        // now has he lost HP that the potion could bring back.
        fight.Do("PhysicalDamage;9");
        Assert.True(fight.Hud("Potion0/Light").IsActive);
    }

    [Fact]
    public void The_end_of_turn_shines_when_nothing_is_left_and_two_clicks_end_one_turn()
    {
        using var fight = new FightFixture();
        Assert.False(fight.Hud("OutLine").IsActive);
        // Takes away more action points than the hero has, so that no card is left to play.
        fight.Do("AddAction;-9");
        Assert.True(fight.Hud("OutLine").IsActive);

        fight.Game.DoubleClick("BtnEndTurn");
        Assert.True(fight.Hud("OppoTurn").IsActive);
        fight.CatchUp();
        // Round 2 proves that a single turn was ended, and the hero's new turn puts the shine out
        // again.
        Assert.Equal((2, true, false), (fight.Battle.CurrentRoundNum, fight.Hud("MyTurn").IsActive, fight.Hud("OutLine").IsActive));
    }

    [Fact]
    public void Under_the_pointer_a_buff_explains_itself_and_a_card_shows_what_it_would_take()
    {
        using var fight = new FightFixture();
        fight.Do("AddBuff;68;3@Enemy");
        fight.Game.Play("wait 0.5\npoint BuffIcon_buff_poison\nwait 0.1");
        Assert.Contains(LocalizationManager.Instance.GetString("buff_poison_desc"), fight.Reads("BuffDescPanel"), StringComparison.Ordinal);
        // Takes off all 3 layers while the pointer stays where it is: the panel has to close
        // because its icon is gone.
        fight.Do("AddBuff;68;-3@Enemy");
        fight.Game.Wait(0.3);
        Assert.False(PlayedGame.Shows("BuffDescPanel"));

        // Kept as the text without a preview, to which the display must return when the pointer
        // leaves the card.
        string whole = fight.Reads("EnemyHp");
        // Relies on a damage card in the opening hand; without one the index would be -1 and the
        // lookup below would fail.
        int slot = fight.Hero.cardHands.FindIndex(card => card.IsHasCardDamagePoint);
        fight.Game.Play($"point Hand/Slot{slot}\nwait 0.3");
        Assert.Contains(
            $">-{fight.Hero.cardHands[slot].simulaterResult!.CardDamagePoint}<",
            fight.Reads("EnemyHp"),
            StringComparison.Ordinal);
        fight.Game.Play("point BtnEndTurn\nwait 0.3");
        Assert.Equal(whole, fight.Reads("EnemyHp"));
    }

    [Fact]
    public void A_shield_that_the_held_card_would_bring_the_monster_shows_itself_until_the_card_is_let_go()
    {
        using var fight = new FightFixture(monster: 1901);
        string bare = fight.Reads("EnemyHp/Shield");
        fight.Game.Play("point Hand/Slot0\nwait 0.3");
        // Without the card the monster has no shield, so the text is empty; the coloured 1 is what
        // the card would bring.
        Assert.Equal(("", "<color=#FFD76A>1</color>"), (bare, fight.Reads("EnemyHp/Shield")));
        fight.Game.Play("point BtnEndTurn\nwait 0.3");
        Assert.Equal(bare, fight.Reads("EnemyHp/Shield"));
    }

    [Theory]
    [InlineData(0, 0.7f)]
    [InlineData(1, 0.1f)]
    public void New_signs_come_one_after_the_other_unless_the_battle_is_fast(int speed, float seconds)
    {
        using var fight = new FightFixture();
        var row = fight.Hud("PlayerBuff").Get<BattleUI_BaseRoleBuff>()!;
        int before = row.BuffIconList.Count;
        fight.Scene.Tuning.Speed = speed;
        var times = new List<float>();
        // Notes the time when a sign appears. The loop enters signs that come in the same frame
        // one by one with equal times, so a missing gap shows up as 0 seconds.
        var watch = Tweens.Run(99, _ =>
        {
            while (row.BuffIconList.Count > before + times.Count)
            {
                times.Add(Time.Now);
            }
        });
        // Goes to the rules directly, as HudFixture.Do would wait after its effects and the signs
        // would already be there.
        foreach (int buff in (int[])[2005, 2001, 2006])
        {
            fight.Battle.Logic.Execute(fight.Hero.Effect($"AddBuff;{buff};2"), fight.Hero);
        }

        // Three signs have two gaps, at most 1.4 seconds in all, so this leaves time to spare.
        fight.Host.Run(2.5);
        watch.Stop();
        Assert.All(times.Zip(times.Skip(1)), pair => Assert.Equal(seconds, pair.Second - pair.First, 0.11f));
        // The gaps alone don't prove this: with fewer than two signs there would be no pair to
        // compare.
        Assert.Equal(3, times.Count);
    }

    [Fact]
    public void A_menu_left_open_closes_with_the_fight()
    {
        using var fight = new FightFixture();
        fight.Game.Play("tap BtnMainMenu\nwait 0.4");
        Assert.True(fight.Hud("Settings").IsActive);
        fight.Do("Suicide@Enemy");
        Assert.False(fight.Hud("Settings").IsActive);
    }

    [Fact]
    public void A_sign_of_a_crowded_row_is_shown_again_on_its_slip()
    {
        using var fight = new FightFixture();
        fight.Do("AddBuff;68;2", "AddBuff;2001;2", "AddBuff;2005;2");
        // Three buffs leave room enough, so the slip does without the picture; with the four added
        // below, the row counts as crowded.
        Assert.False(IsPictureShown());
        fight.Do("AddBuff;2006;2", "AddBuff;911031;2", "AddBuff;911091;2", "AddBuff;921031;2");
        Assert.True(IsPictureShown());

        bool IsPictureShown()
        {
            // The row takes in its new signs first, so that the slip is opened for the row as it
            // now stands.
            fight.Hud("PlayerBuff").Get<BattleUI_BaseRoleBuff>()!.CatchUp();
            fight.Hud("PlayerBuff").GetBelow<BattleUI_BuffIcon>()!.ShowBuffDoc();
            return fight.Hud("BuffDescPanel/Icon").IsActive;
        }
    }

    [Fact]
    public void Runes_are_paged_and_one_that_acts_shows_itself()
    {
        using var fight = new FightFixture(prepare: hero => hero.EquipRunes.AddRange([1115, 1124, 1135, 1145, 1113]));
        // Rune 1101 is the hero's own and comes before the five added ones. A page holds five, so
        // the sixth moves behind the button.
        Assert.Equal(["1101", "1115", "1124", "1135", "1145", "BtnNextPage"], Strip());
        fight.Game.Play("tap BtnNextPage");
        Assert.Equal(["BtnLastPage", "1113"], Strip());

        // Only the command is raised, without any effect of the rune, to test the display alone.
        // The rune must be on the page that is open.
        fight.Battle.Events.Raise(new StrikeCommandBuffTriggered(isPlayer: true, isTargetSelf: true, buffId: 2001, runeId: 1113));
        Assert.True(fight.Hud("1113/Icon").IsTweening() && fight.Hud("RuneAnims").IsActive);
        fight.Game.Wait(1.2);
        Assert.False(fight.Hud("RuneAnims").IsActive);

        // Reads the names in the order of the children and leaves out inactive ones, so that only
        // the page in view is listed.
        string[] Strip() => [.. fight.Hud("Runes").Children.Where(child => child.IsActive).Select(child => child.Name)];
    }

    [Fact]
    public void A_fight_in_which_nothing_happens_makes_no_garbage()
    {
        using var fight = new FightFixture();
        // Brings buffs and the shine of the end of turn onto the screen, so the idle frames have
        // something to draw.
        fight.Do("AddBuff;999011;2", "AddBuff;1;4", "AddAction;-9");
        // Lets what the effects set going run out before the count begins.
        fight.Game.Wait(3);
        long before = GC.GetAllocatedBytesForCurrentThread();
        // Nothing but the frame may stand in this loop, since a single allocation on this thread
        // makes the test fail.
        for (int i = 0; i < 120; i++)
        {
            fight.Host.Frame();
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
