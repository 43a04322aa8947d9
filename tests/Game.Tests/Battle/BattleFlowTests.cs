namespace Dusmere.Game.Tests;

using Xunit;

public sealed class BattleFlowTests
{
    [Fact]
    public void A_played_card_is_paid_for_acts_and_goes_to_the_grave()
    {
        using var game = new BattleFixture();
        game.Card(2, "PhysicalDamage;6@Enemy", "AddBuff;1;4").actionCost = 2;
        game.Buff(1);
        game.Start();

        game.Play(2);

        Assert.Equal(44, game.Enemy.heroData.hp);
        Assert.Equal(4, game.Player.GetShieldLayer());
        Assert.Equal(1, game.Player.Action);
        Assert.Equal(1, game.Player.GraveNum);
        Assert.Equal(0, game.Player.HandNum);
    }

    [Fact]
    public void Turns_alternate_until_a_role_is_dead()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;10@Enemy").actionCost = 1;
        game.Monster.cardSlot = "2;10";
        game.Monster.actions = 1;
        game.Start();

        for (int round = 1; round <= 3; round++)
        {
            Assert.Equal(round, game.Center.CurrentRoundNum);
            Assert.Equal(40 - (10 * (round - 1)), game.Player.heroData.hp);
            game.Battle.EndTurn();
        }

        Assert.False(game.Battle.IsOver);
        game.Battle.EndTurn();
        Assert.True(game.Battle.IsOver);
        Assert.False(game.Battle.IsWon);
    }
}
