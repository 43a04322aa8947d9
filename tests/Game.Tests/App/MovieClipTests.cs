/*
 * Plays film clips through MovieManager in a headless game and checks how they end: by Stop, at
 * once when the path leads to no clip, or by the jump button. The constructor starts the empty
 * scene on a fresh temporary folder and then hooks onMovieStop, so that each test can read from
 * ends how often a film has ended.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.IO;
using Dusmere.Engine;
using Xunit;

public sealed class MovieClipTests : IDisposable
{
    private const string Clip = "/Newer.avi.bytes";

    private readonly string folder = Directory.CreateTempSubdirectory("dusmere").FullName;
    private readonly HeadlessHost host;
    private int ends;

    public MovieClipTests()
    {
        host = new HeadlessHost(StartOptions.Parse(["--data", folder, "--scene", "EmptyScene"], GameStart.OptionNames));
        GameStart.Begin(host.Options);
        host.Run(0.2);
        MovieManager.Instance.onMovieStop = () => ends++;
    }

    [Fact]
    public void A_looping_clip_shows_on_a_picture_until_it_is_stopped()
    {
        var image = new SceneObject("page").Add<RawImage>();
        // The picture starts hidden, so its being active further down proves that PlayOnImage has
        // shown it.
        image.Object.SetActive(false);
        MovieManager.Instance.PlayOnImage(Clip, image, isLoop: true, isStopBgm: true);
        host.Run(1);
        Assert.True(image.Object.IsActive);
        Assert.NotNull(image.Picture);
        Assert.True(AudioManager.Instance.BgmPause);
        // Forty more seconds must bring no end: IsPlay stays true and ends stays 0 until Stop
        // raises it to 1.
        host.Run(40);
        Assert.Equal((true, 0), (MovieManager.Instance.IsPlay(), ends));
        MovieManager.Instance.Stop();
        host.Run(0.2);
        Assert.Equal((false, 1), (AudioManager.Instance.BgmPause, ends));
    }

    [Theory]
    [InlineData("")]
    [InlineData("/Lost.avi.bytes")]
    public void A_missing_clip_ends_at_once(string path)
    {
        MovieManager.Instance.Play(path, isShowJump: true, isShowJumpForever: true);
        host.Run(1);
        Assert.Equal((false, 1, 0), (AudioManager.Instance.BgmPause, ends, PopupWindowManager.Instance.Count));
    }

    [Fact]
    public void A_clip_in_its_window_can_be_skipped()
    {
        MovieManager.Instance.Play(Clip, isShowJump: true, isShowJumpForever: true);
        host.Run(2);
        // Skipping takes two taps: BtnShowTip brings up Tips, and BtnJump in there ends the film.
        host.Play("""
            tap MovieWindow/BtnShowTip
            wait 0.5
            tap Tips/BtnJump
            wait 0.5
            """);
        Assert.Equal((1, 0), (ends, PopupWindowManager.Instance.Count));
    }

    public void Dispose()
    {
        // The host goes first, because it was started on the folder that is deleted next.
        host.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
