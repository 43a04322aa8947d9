/*
 * Drives the number roll, the material fade and the bar's rise of BattleExtern and checks where
 * they come to rest. The roll is an enumerator that the test steps itself, one frame to a step,
 * while the other two run within the game and only need Wait.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Xunit;

/// <summary>What changes gradually comes to rest at its goal.</summary>
public sealed class GradualValueTests
{
    /// <summary>
    /// A target that is not above the origin leaves both labels empty, so only the space between
    /// them remains.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, "1000% 0%")]
    [InlineData(100, 100, " ")]
    [InlineData(100, 50, " ")]
    public void A_number_rolls_up_to_its_target_and_the_roll_ends(int origin, int target, string shown)
    {
        using var game = new PlayedGame("EmptyScene");
        (var total, var rest) = (new SceneObject("Total").Add<Label>(), new SceneObject("Rest").Add<Label>());
        using var roll = BattleExtern.ChangeNum(origin, target, total, rest, "%");

        for (int frame = 0; roll.MoveNext(); frame++)
        {
            // Ends a roll that never finishes after 8 seconds' worth of frames.
            Assert.True(frame < 8 * Host.FrameRate);
            game.Host.Frame();
        }

        Assert.Equal(shown, $"{total.Text} {rest.Text}");
    }

    [Fact]
    public void A_later_fade_takes_over_and_a_great_step_does_not_pass_the_goal()
    {
        using var game = new PlayedGame("EmptyScene");
        var material = new SceneObject("Sheet").Add<Image>().OwnMaterial;

        BattleExtern.MaterialFade(material, Material.GrayIntensity, 1, step: 0.02f);
        game.Wait(0.4);
        Assert.InRange(material.GetNumber(Material.GrayIntensity), 0.1f, 0.3f);
        // Starts while the first fade is still under way. The step of 0.9 is larger than the
        // distance left, at most 0.4, so it must be cut short at 0.5; a surviving first fade would
        // go on towards 1.
        BattleExtern.MaterialFade(material, Material.GrayIntensity, 0.5f, step: 0.9f);
        game.Wait(3);

        Assert.Equal(0.5f, material.GetNumber(Material.GrayIntensity));
    }

    [Fact]
    public void A_bar_that_overflows_runs_full_before_it_starts_anew()
    {
        using var game = new PlayedGame("EmptyScene");
        (var bar, var trail) = (new SceneObject("Bar").Add<Image>(), new SceneObject("Trail").Add<Image>());
        bar.Fill = 0.5f;

        // The result of 0.25 lies below the present 0.5, which means an overflow: the bar first
        // climbs towards 1 and only then settles at 0.25.
        BattleExtern.ImageRiseThenDrop(bar, trail, result: 0.25f, finishTime: 2);
        game.Wait(0.4);
        Assert.InRange(bar.Fill, 0.8f, 1);
        game.Wait(2);

        Assert.Equal((0.25f, 0.25f), (bar.Fill, trail.Fill));
    }
}
