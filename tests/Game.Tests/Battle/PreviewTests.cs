namespace Dusmere.Game.Tests;

using Xunit;

public sealed class PreviewTests
{
    /// <summary>Every function there is, with parameters that let it do something.</summary>
    public static TheoryData<string> AllFunctions => [.. SampleEffects.All];

    [Theory]
    [MemberData(nameof(AllFunctions))]
    public void A_preview_leaves_nothing_behind(string effect)
    {
        using var game = SampleEffects.NewGame();
        game.Do("SetNextDrawCardExtra;1", "SetNextCardTwice;1;1");
        game.Card(50, effect);
        var watch = new PreviewWatch();

        CardSimulationManager.Simulate(game.Give(game.Player, 50), isFilterSpecialWhenSimulator: false);
        CardSimulationManager.Simulate(game.Give(game.Enemy, 50), isFilterSpecialWhenSimulator: true);

        Assert.Equal(2, watch.Previews);
        Assert.Empty(watch.Traces);
    }

    [Fact]
    public void The_watch_over_previews_sees_a_single_draw_of_chance()
    {
        using var game = SampleEffects.NewGame();
        var watch = new PreviewWatch();
        game.Center.Events.AddListener<BattleEventMissHandCard>(_ => GlobalRandom.Current.Range(0, 2));

        CardSimulationManager.Simulate(game.InHand(2), isFilterSpecialWhenSimulator: false);

        Assert.Contains(nameof(SeededRandom), Assert.Single(watch.Traces));
    }
}
