/*
 * Plays the Gallery scene with one script of taps, typing, scrolling and dragging, then reads from
 * the scene whether the heading and both figures have followed.
 */
namespace Dusmere.Game.Tests.App;

using Dusmere.Engine;
using Xunit;

public sealed class GalleryTests
{
    [Fact]
    public void Everything_on_the_stage_answers_to_a_player()
    {
        using var game = new PlayedGame("Gallery");
        var host = game.Host;
        host.Play("""
            tap Panel/Play
            type 纸城夜话
            tap GuestTab
            wheel Moves -8
            tap Moves/Die
            drag Hand/Card3 0 260
            """);
        // Drawn once and thrown away: it only has to succeed.
        host.Picture().Dispose();
        var scenes = GameLoop.Current.Scenes;
        Assert.Equal("纸城夜话", scenes.Find("Heading")!.Need<Label>("Text").Text);
        Assert.Equal("SpellcastingBuff", scenes.Find("Hero")!.Get<Animator>()!.State);
        Assert.Equal("Die", scenes.Find("Guest")!.Get<Animator>()!.State);
    }
}
