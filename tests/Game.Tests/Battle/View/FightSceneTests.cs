namespace Dusmere.Game.Tests;

using Xunit;

public sealed class FightSceneTests
{
    [Fact]
    public void A_hero_who_only_waits_is_beaten_and_lies_flat()
    {
        using var fight = new FightFixture(prepare: hero => hero.hp = 12);

        while (!fight.IsOver)
        {
            fight.EndTurn();
        }

        fight.Host.Run(1);
        Assert.Equal("Die", fight.Scene.PlayerAnimator!.State);
    }
}
