/*
 * These tests check that tips, hints and guide windows appear at the right moment, can be
 * dismissed, and do not return once seen. Fight and EnterMap start a battle or a map with the
 * chosen marks of seen tips removed; Dismiss then waits for a tip, clicks it away and checks that
 * it is gone. The marks live in the preferences, so a second Fight in the same test shows whether
 * they were kept. The game is a field, made anew by xUnit for a case and closed by Dispose.
 */
namespace Dusmere.Game.Tests.Tutorial;

using System;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.Guide;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>One-time tips, hints and the guide book. DUSMERE_PICTURES names a folder for a picture of each.</summary>
public sealed class TipsTests : IDisposable
{
    /// <summary>
    /// Where Dismiss clicks: a tip closes on a click beside it, so no button has to be found.
    /// </summary>
    private static readonly Vector2 Aside = new(700, 600);

    private readonly PlayedGame game = new("EmptyScene", isNewcomer: true);

    private static PlayerGuideManager Hints => PlayerGuideManager.Instance;

    private static Window? Top => PopupWindowManager.Instance.GetTopWindow();

    [Fact]
    public void A_first_battle_brings_three_tips_in_a_row_then_the_stun_and_the_next_battle_none()
    {
        Fight(Job_Type.Warrior, forgetTips: true);
        game.Play("until PlayerCardTip/Container");
        game.Click(Aside);
        Assert.True(PlayedGame.Shows("PlayerCardTip/Container"), "a click within the first second has dismissed it");

        Dismiss("PlayerCardTip/Container");
        game.Play("until MonsterCardTip/Container");
        var hand = GamePlayerManager.Instance!.EnemyZone._Hand.GetCardsArray();
        // While the tip on monster cards is open, the cards carry a canvas of their own that lifts
        // them in the drawing order. It must be gone after the tip, or they would stay above later
        // windows.
        Assert.All(hand, static card => Assert.Equal(4100, card.Get<Canvas>()?.Order));
        Dismiss("MonsterCardTip/Container");
        Assert.All(hand, static card => Assert.Null(card.Get<Canvas>()));
        Dismiss("PlayerInfoTip/Container");

        HitTwice();
        Assert.Equal(PlayedGame.TextOf("Stun/TextDizz"), PlayedGame.TextOf("StunBar/TextDizz"));
        Dismiss("JobWarriorTips");

        // The marks set by the first fight are kept this time, so the same waits and hits must
        // bring up nothing.
        Fight(Job_Type.Warrior, forgetTips: false);
        game.Wait(4);
        HitTwice();
        Assert.False(PlayedGame.Shows("PlayerCardTip/Container") || PlayedGame.Shows("JobWarriorTips"));
    }

    [Theory]
    [InlineData(Job_Type.Samurai, 1)]
    [InlineData(Job_Type.Paladin, 1)]
    [InlineData(Job_Type.Alchemist, 1)]
    [InlineData(Job_Type.Necromancer, 2)]
    public void A_hero_is_shown_his_board_once(Job_Type job, int turn)
    {
        string tip = $"Job{job}Tips";
        Fight(job, forgetTips: true);
        // The Necromancer's tip is due in the second turn, so his first is ended before the tip is
        // awaited.
        game.Play(turn == 1 ? "wait 4" : "wait 4\ntap BtnEndTurn");
        game.Play($"until {tip} 20\nwait 0.1");

        Assert.Equal(turn, BattleDataCenter.Instance.CurrentRoundNum);
        Assert.InRange(Vector2.Distance(Place($"{tip}/Spot"), Place("JobFeature")), 0, 2);
        Input.Current.MovePointer(Place("JobFeature"));
        // The pointer rests on the hero's board while the tip is still open. The description must
        // appear, which shows that the tip does not keep the pointer from what it explains.
        game.Wait(0.1);
        Shoot($"{job}-explained");
        Assert.True(PlayedGame.Shows("BuffDescPanel"), "his board keeps silent");
        Dismiss(tip);
        Fight(job, forgetTips: false);
        // Ends a turn for all heroes, so that a tip returning late in the second turn would be
        // caught too.
        game.Play("wait 4\ntap BtnEndTurn\nwait 8");
        Assert.False(PlayedGame.Shows(tip));
    }

    [Fact]
    public void The_elementalist_is_shown_the_first_colour_that_a_card_leaves()
    {
        Fight(Job_Type.Elementalist, forgetTips: true);
        game.Play("wait 4\ndrag Hand/Slot0 0 240\nuntil JobElementalistTips 4\nwait 0.1");
        var sign = GameLoop.Current.Scenes.Find<BattleUI_PlayerBuff>()!.Object.GetBelow<BattleUI_BuffIcon>()!;
        // The tip's spot must lie within 2 units of the first buff icon, which exists only after
        // the card has been played.
        Assert.InRange(Vector2.Distance(Place("JobElementalistTips/Spot"), InputScript.PlaceOf(sign.Object)!.Value), 0, 2);
        Dismiss("JobElementalistTips");
    }

    [Fact]
    public void The_elementalist_learns_of_elements_infusion_and_trade_where_she_meets_them()
    {
        EnterMap(Job_Type.Elementalist);
        Dismiss(nameof(UIElementalistGuideElement));
        // The first guide gives way to a window with an OK button, and the second guide appears
        // once that is confirmed. The third waits for the replace toggle in the element panel.
        game.Play("tap BtnOK");
        Dismiss(nameof(UIElementalistGuideAffusion));
        game.Play("wait 1\ntap BtnElementPanel\nwait 0.5\ntap TogElementReplace");
        Dismiss(nameof(UIElementalistGuideTransform));

        // Asked for again directly, the guide must stay away and leave the element panel on top.
        UIElementalistGuideTransform.Init();
        Assert.IsType<UIElementInteractPanel>(Top);
    }

    [Fact]
    public void The_necromancer_learns_of_psionic_points_with_his_first()
    {
        EnterMap(Job_Type.Necromancer);

        Dismiss("UIShowGetPsionic/Guide");

        Assert.IsType<UIShowGetPsionic>(Top);
    }

    [Fact]
    public void Another_hero_uses_up_the_first_opening_of_the_book_and_opens_it_by_its_button()
    {
        EnterMap(Job_Type.Samurai);
        // Long enough for the book to open by itself, as it does for the Warrior in the next test.
        // Here it must not, though the newcomer keys have been deleted.
        game.Wait(5);
        Assert.Null(Top);

        game.Play("tap BtnGuide\nwait 0.5");
        Assert.True(MovieManager.Instance.IsPlay());
        game.Play("tap ToggleJob\nuntil Samurai/Spirits 1\ntap ToggleExplore\nuntil Film 1\nkey Escape\nwait 0.1");
        Assert.False(MovieManager.Instance.IsPlay());
    }

    [Fact]
    public void The_rune_for_the_road_is_offered_once_the_book_has_been_closed()
    {
        EnterMap(Job_Type.Warrior);
        (PlayerData.Instance.Job.increment ??= new()).OpenStartRandomRune = 1;

        // The extra second gives the rune offer time to push in front. The book must still be on
        // top, and the question follows after it is closed.
        game.Play("until AdventureGuideWindow 20\nwait 1");
        Assert.IsType<AdventureGuideWindow>(Top);

        game.Play("key Escape\nwait 1");
        Assert.IsType<Question>(ScreenRunStage.Top);
    }

    [Theory]
    [InlineData(Job_Type.Warrior, 3)]
    [InlineData(Job_Type.Samurai, 2)]
    [InlineData(Job_Type.Paladin, 2)]
    [InlineData(Job_Type.Elementalist, 2)]
    [InlineData(Job_Type.Necromancer, 2)]
    [InlineData(Job_Type.Alchemist, 2)]
    [InlineData(Job_Type.Archer, 0)]
    public void The_book_turns_through_the_pages_of_its_hero(Job_Type job, int pages)
    {
        // The hero is set before the job tab is tapped, so the tab opens with his pages.
        PopupWindowManager.Instance.showPopupWindow<AdventureGuideWindow>()!.Job = job;
        game.Play("wait 0.5\ntap ToggleJob\nwait 0.2");

        for (int page = 0; page < pages; page++)
        {
            var group = InputScript.Find($"Book/{job}")!;
            // Pages are stacked in reverse: of the Warrior's three, the first is child 2 and the
            // last child 0. Single also demands that exactly one is active. The Archer has no
            // pages, so for him just the missing next button is checked.
            Assert.Equal(pages - 1 - page, group.Children.Single(static shown => shown.ActiveSelf).SiblingIndex);
            Assert.Equal(page > 0, PlayedGame.Shows("BtnLast"));
            Shoot($"book-{job}-{page}");
            game.Play(page < pages - 1 ? "tap BtnNext\nwait 0.1" : "");
        }

        Assert.False(PlayedGame.Shows("BtnNext"));
    }

    /// <summary>
    /// Empty text, broken JSON and a null list all count as a hint not yet closed. In the shown
    /// cases, closing it must replace the stored text with a valid list.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("{ no json", true)]
    [InlineData("""{"list":null}""", true)]
    [InlineData("""{"list":[{"GuidePointName":"A","isPassed":false}]}""", true)]
    [InlineData("""{"list":[{"GuidePointName":"A","isPassed":true}]}""", false)]
    public void A_hint_is_shown_until_it_has_been_closed(string stored, bool isShown)
    {
        Preferences.Current.SetString(PlayerGuideData.saveKey, stored);

        Hints.showGuidePrefab("A", "PlayerGuide_GameStart");
        // The repeated call must not open a second copy, which the count of controllers below
        // would reveal.
        Hints.showGuidePrefab("A", "PlayerGuide_GameStart");

        Assert.Equal(isShown ? 1 : 0, GameLoop.Current.Scenes.FindAll<PlayerGuideViewController>().Count);
        game.Play(isShown ? "wait 0.1\ntap BtnDismiss\ngone Hint 1" : "");
        Assert.Equal("""{"list":[{"GuidePointName":"A","isPassed":true}]}""", Preferences.Current.GetString(PlayerGuideData.saveKey));
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// For things that must be on the screen: a missing place throws here instead of yielding a
    /// position that could be compared by accident.
    /// </summary>
    private static Vector2 Place(string path) => InputScript.PlaceOf(InputScript.Find(path)!)!.Value;

    // A single fight passes over all tips, so they are set as they were afterwards.
    private static void Fight(Job_Type job, bool forgetTips)
    {
        // Collected before Prepare, which marks the tips as seen. With forgetTips all keys are in
        // the list; without it just those still at 0, so tips already shown stay marked.
        string[] unseen = [.. PrefKeyCenter.TipKeys.Where(key => forgetTips || Preferences.Current.GetInt(key) == 0)];
        var fight = new SingleFight(job, 1103).Prepare();
        Array.ForEach(unseen, Preferences.Current.Delete);
        PlayerData.Instance.Hero.cards.Clear();
        // Nine equal cards make the hand independent of the draw, so the first slot can be dragged
        // blindly.
        PlayerData.Instance.Hero.cards.AddRange(Enumerable.Repeat(101, 9));
        BattleView_FightScene.FightNow(fight);
    }

    private static void EnterMap(Job_Type job)
    {
        new SingleFloor(Job: job).Enter();
        // Deleted after entering, so that keys written on the way in are gone as well and the
        // guides find a newcomer.
        NewbieGuideManager.DeleteAllNewbieKey();
    }

    private void HitTwice() => game.Play("wait 0.5\ndrag Hand/Slot0 0 240\nwait 1.5\ndrag Hand/Slot0 0 240\nwait 1.5");

    private void Dismiss(string path)
    {
        // The 1.5 seconds carry it past the first second, in which a tip ignores clicks. The
        // shorter wait at the end gives the next tip in a row time to follow.
        game.Play($"until {path} 20\nwait 1.5");
        // The first part of the path is enough for a name and keeps slashes out of the file name.
        Shoot(path.Split('/')[0]);
        game.Click(Aside);
        Assert.False(PlayedGame.Shows(path), $"{path} stays");
        game.Wait(0.4);
    }

    private void Shoot(string name)
    {
        // An unset or empty variable means no picture, so ordinary runs write nothing.
        if (Environment.GetEnvironmentVariable("DUSMERE_PICTURES") is { Length: > 0 } folder)
        {
            game.Host.Shoot($"{folder}/tip-{name}.png");
        }
    }
}
