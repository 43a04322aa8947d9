/*
 * Plays scene changes, clips and the way back from a video through scripted input, and checks the
 * scenes and windows that result. Each test makes its own game and gives it game time between
 * steps.
 */
namespace Dusmere.Game.Tests.App;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Xunit;

public sealed class OlderScenesTests
{
    [Fact]
    public void The_plain_clouds_stay_shut_until_the_map_is_built()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        new SceneObject("Way").Add<UICloudsMove>().CloseClouds("EmptyScene");
        game.Wait(5);
        // The new scene is already active while the front cloud still covers it, so loading a
        // scene must not open the clouds by itself.
        Assert.True(GameLoop.Current.Scenes.Active.Name == "EmptyScene" && PlayedGame.Shows("Clouds/Front"));
        LevelManager.Instance.LoadExploreSceneWithoutCloud(null);
        game.Play("gone Clouds/Front 3");
    }

    [Theory]
    [InlineData("/Newer.avi.bytes", true)]
    [InlineData("/Missing.avi.bytes", false)]
    public void A_clip_tells_of_its_end_once_even_when_it_is_missing(string path, bool plays)
    {
        using var game = new PlayedGame("EmptyScene");
        game.Expect("播放失败");
        List<string> calls = [];
        MovieManager.Instance.onMovieStop = () => calls.Add("stop");
        MovieManager.Instance.Play(path, isShowJump: true, isShowJumpForever: false);
        game.Wait(0.2);
        Assert.Equal(plays, MovieManager.Instance.IsPlay());
        // A clip that plays is ended by Escape and the jump button, while a missing one must have
        // ended by itself within 0.2. Both give exactly one "stop".
        if (plays)
        {
            game.Play("key Escape\ntap MovieWindow/BtnJump");
        }

        Assert.Equal(["stop"], calls);
        Assert.Equal(0, PlayedGame.Windows.Count);
    }

    [Fact]
    public void The_scene_of_a_video_has_a_way_back()
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        var panel = PlayedGame.Windows.showPopupWindow<UICheat>()!;
        game.Wait(0.4);
        // The row is found by its label, so First throws if that text changes.
        panel.group.GetAllBelow<SwitchRow>().First(static row => row.Name == "播放 广告").Value = true;
        game.Play("until BtnLeave\nwait 3\ntap BtnLeave\nuntil UIMainMenu");
    }
}
