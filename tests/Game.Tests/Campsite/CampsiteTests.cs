/*
 * Plays the camp as a player would: scripts tap buttons and houses, events are raised by hand, and
 * Host moves the frames on before anything is checked. Camp, Windows, Host, Raise, Shows and the
 * other helpers come from CampGame. A tap or an event often starts a walk, a camera move or an
 * animation, so the waiting between an action and its assertion is part of the test. Shortening a
 * wait can make an assertion look at the camp halfway through a change.
 */
namespace Dusmere.Game.Tests.Campsite;

using System;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.QellData;
using Xunit;

public sealed class CampsiteTests : CampGame
{
    private static Vector3 Eye => Camera.Main!.Object.Position;

    [Fact]
    public void A_house_shows_the_hand_only_while_the_camp_takes_taps()
    {
        // The pointer is moved once and then rests on the altar. The later change from Hand to
        // Arrow can therefore come only from the camp closing itself to taps, not from a new
        // pointer position. Each check needs a frame first, because hovering is worked out while
        // frames run.
        Input.Current.MovePointer(InputScript.PlaceOf(InputScript.Find("Altar")!)!.Value);
        Host.Frame();
        Assert.Equal(CursorShape.Hand, Input.Current.Pointer.Hover.Cursor);

        Raise(new CampEventCloseClick());
        Host.Frame();
        Assert.Equal(CursorShape.Arrow, Input.Current.Pointer.Hover.Cursor);
    }

    [Fact]
    public void Whatever_goes_wrong_at_a_door_the_camp_keeps_its_buttons()
    {
        // Showing the library raises CampEventCloseClick on its way, so this listener's exception
        // comes out through Raise. The script afterwards proves that the failed opening has not
        // left the camp closed to taps: BtnSet must still bring up UISetting.
        EventCenter.instance.AddListener<CampEventCloseClick>(static _ => throw new InvalidOperationException());
        Assert.Throws<InvalidOperationException>(static () =>
            Raise(new UIEventShowCampsiteMainUI(CampsiteBuildType.Library, new SceneObject("Door"))));
        Host.Play("wait 0.1\ntap BtnSet\nuntil UISetting");
    }

    [Fact]
    public void Every_stone_is_reached_from_every_other()
    {
        foreach (var from in Camp.Nodes)
        {
            // The altar's stone is a start but not a goal here, since arriving there opens the
            // hero choice.
            foreach (var to in Camp.Nodes.Where(node => node != from && node != Camp.AltarNode))
            {
                Camp.SetPlayerPos(from);
                Camp.Player!.Position = from.Object.Position;
                bool hasArrived = false;
                to.OnClick(() => hasArrived = true);
                // The limit of 400 frames keeps a route that leads nowhere from hanging the run.
                // Arrival itself is not asserted; the distance check below decides, and its
                // message names the pair that failed.
                for (int i = 0; i < 400 && !hasArrived; i++)
                {
                    Host.Frame();
                }

                Assert.True(Vector3.Distance(Camp.Player.Position, to.Object.Position) <= 0.1f, $"{from.Object.Name} to {to.Object.Name}");
            }
        }
    }

    [Fact]
    public void A_second_tap_turns_the_walk_and_the_first_goal_stays_shut()
    {
        // The second tap comes 0.4 seconds into the walk to the altar. The hero must end on node
        // (2, 2), and with no window open the altar's own arrival action cannot have run.
        Host.Play("tap Altar\nwait 0.4\ntap WestNode2\nwait 4");
        Assert.Same(Camp.FindNode(2, 2), Camp.CampMapdata.PlayerNode);
        Assert.Equal(0, Windows.Count);
        Assert.False(Camp.CloseYuanDiTrigger);
    }

    [Fact]
    public void Every_house_answers_and_leaves_the_camp_alive()
    {
        // One camp serves the whole loop, so each house has to leave it usable for the next.
        // Windows are closed and four seconds pass before the camp must take taps again. The Npc
        // house may answer with the tip UITipOwl instead of a window, and a house with a
        // TriggerNode must have brought the hero to that node.
        foreach (var build in GameLoop.Current.Scenes.FindAll<CampsiteBuild>()
            .Where(static build => build.BuildName != CampsiteBuildType.Altar))
        {
            Host.Play($"tap {build.Object.Name}");
            Host.Run(0.5);
            Assert.True(Windows.Count > 0 || (build.BuildName == CampsiteBuildType.Npc && Says("UITipOwl")), build.Object.Name);
            Windows.HidePopupWindow(true);
            Host.Run(4);
            Assert.True(build.TriggerNode is null || build.TriggerNode == Camp.CampMapdata.PlayerNode, build.Object.Name);
            Assert.True(TakesTaps && Shows("BtnSet"), build.Object.Name);
        }
    }

    [Fact]
    public void A_hero_who_changes_clothes_during_a_walk_can_still_open_the_altar()
    {
        Host.Play("tap Altar");
        // Stepping single frames stops the walk's clock at the first frame in which the altar's
        // node is the hero's, so the figure is exchanged at that moment and not some time after
        // arrival.
        while (Camp.CampMapdata.PlayerNode != Camp.AltarNode)
        {
            Host.Frame();
        }

        Camp.UpdateAppearence();
        OpenHeroChoice();
    }

    [Fact]
    public void Taps_and_keys_while_the_camera_moves_do_no_harm()
    {
        // Kept before the first tap and compared exactly at the end, so a camera that comes back
        // only roughly, or drifts a little with each interrupted move, fails the test.
        var overview = Eye;
        Host.Play("tap Altar\ntap Altar\nuntil UIPickCharactorsNew");

        // The window is not seen yet, so its button must not answer.
        Click("BtnNew", times: 1);
        Assert.Equal(1, Windows.Count);

        // Here the altar is tapped 0.1 seconds after Escape, while the camera may still be on its
        // way back. The last wait gives it time to come to rest before its position is compared.
        Host.Play("key Escape\nwait 0.1\ntap Altar\nuntil UIPickCharactorsNew\nkey Escape\nwait 1.5");
        Assert.Equal(0, Windows.Count);
        Assert.Equal(overview, Eye);
        Assert.True(TakesTaps && Shows("BtnSet") && !Host.IsEnding);
        // Hidden figures are searched too, so a second Warrior left behind out of sight by the
        // repeated openings would be found.
        Assert.Single(GameLoop.Current.Scenes.FindAll<Figure>(includeHidden: true), static figure => figure.Object.Name == "Warrior");
    }

    [Fact]
    public void Arriving_at_the_altar_puts_the_settings_away()
    {
        // BtnSet is tapped while the hero is still walking. A count of one after arrival means
        // that the hero choice is open alone and has not been laid over the settings.
        Host.Play("tap Altar\ntap BtnSet\nuntil UIPickCharactorsNew");
        Assert.Equal(1, Windows.Count);
        Assert.False(Shows("BtnSet"));
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1080, 720)]
    [InlineData(1280, 800)]
    [InlineData(960, 540)]
    [InlineData(2560, 1080)]
    public void Every_name_is_whole_and_readable_when_the_window_changes_its_shape(int width, int height)
    {
        Screen.Current.Resize(width, height);
        Host.Run(0.1);
        foreach (var label in GameLoop.Current.Scenes.FindAll<UICampsiteBuildName>())
        {
            // Half the width to either side of the label's middle gives the two ends of its
            // background, which Seen turns into screen pixels.
            var left = Seen(label.TextBg!, -label.TextBg!.Width / 2);
            var right = Seen(label.TextBg, label.TextBg.Width / 2);
            // One sign's width on the screen: the font size in scene units is laid off from the
            // text's origin, and the two projected points are subtracted.
            float sign = Seen(label.TextName!, label.TextName!.Layout.FontSize / SceneText.UnitsPerSpace).X - Seen(label.TextName, 0).X;
            Assert.True(left.X > 0 && right.X < width && left.Y > 0, $"{label.BuildName} leaves the screen");
            // The lower bound keeps a sign at 16 screen units or more. The upper bound shares the
            // background's width among the signs, so a background of 200 pixels with four signs
            // allows at most 50 pixels for each.
            Assert.InRange(sign, 16 * Screen.Current.PixelsPerUnit, (right.X - left.X) / label.TextName.Text.Length);
        }

        static Vector3 Seen(Visual visual, float x) => Camera.Main!.WorldToScreen(visual.Object.ToWorld(new Vector3(x, 0, 0)));
    }

    [Fact]
    public void Names_follow_the_language_and_dots_follow_the_news()
    {
        Assert.True(Shows("DailyTask/Dot"));
        Account.HasWatchedNewTask = 1;
        Raise(new CampsiteUiEventRefreshRedPoint());
        Assert.False(Shows("DailyTask/Dot"));

        Speak(SystemLanguage.ChineseTraditional);
        Assert.Equal("紀念碑", InputScript.Find("Cenotaph/Text")!.Get<SceneText>()!.Text);
    }

    [Fact]
    public void The_first_walk_ends_the_hand_and_lets_the_houses_come()
    {
        Camp.HideAllBuild();
        Camp.ShowBuildAppearAni();
        Raise(new RoadTipEvent());
        // The same three calls are made before and after the first walk, with the same 1.3
        // seconds. Before it they bring the hand and no library; after it, even across Restart,
        // they bring the library and no hand, so the walk must have been saved.
        Host.Run(1.3);
        Assert.True(Shows("RoadTip/Hand") && !Shows("Library"));

        Host.Play("tap Node\nwait 0.3");
        Assert.False(Shows("RoadTip/Hand"));
        Restart();
        Camp.HideAllBuild();
        Camp.ShowBuildAppearAni();
        Raise(new RoadTipEvent());
        Host.Run(1.3);
        Assert.True(!Shows("RoadTip/Hand") && Shows("Library"));
    }

    [Fact]
    public void A_locked_altar_comes_with_its_road_once_a_run_brings_enough()
    {
        // The saved record is put back to locked by hand, and the event then makes the scene
        // follow it. The limit of 50 is inclusive: a score of 49 changes nothing, while 50 starts
        // the unlocking, during which taps are refused.
        var record = Account.campsiteBuild.Find(static saved => saved.buildType == (int)CampsiteBuildType.Altar)!;
        (record.buildState, record.hasPlayUnlockAni, record.unlockNeedScore) = (0, 0, 50);
        Raise(new CampEventChangeBuildState(CampsiteBuildType.Altar, CampsiteBuildStateType.Lock));
        Raise(new CampEventCheckBuildUnlockAni(49));
        Assert.False(Shows("Altar") || Shows("AltarNode"));

        Raise(new CampEventCheckBuildUnlockAni(50));
        Host.Run(0.1);
        Assert.True(Says("UITipAltarUnlock") && !TakesTaps);
        Host.Run(4.2);
        Assert.True(Shows("AltarNode") && record.buildState == 1);
        OpenHeroChoice();
    }

    [Fact]
    public void After_the_first_tale_the_hero_lies_still_until_he_wakes()
    {
        bool isAwake = false;
        EventCenter.instance.AddListener<GuideEventCamsiteAwake>(_ => isAwake = true);
        Raise(new GuideEventBackToCamsite());
        // Waking must fall between 4.9 and 5.1 seconds after the return. Taps are refused before
        // it, and they have to be back 3.1 seconds after the guide's end is raised.
        Host.Run(4.9);
        Assert.False(isAwake || TakesTaps);
        Host.Run(0.2);
        Assert.True(isAwake);

        Raise(new GuideEventCamsiteGuideEnd());
        Host.Run(3.1);
        Assert.True(TakesTaps);
    }
}
