/*
 * Pins the edge of what the hero can pay: with one coin too few nothing is bought, with the exact
 * price it is. A ware and a bribe are judged by the coins left after paying, a new choice of cards
 * by whether the prompt lists Reroll among its answers.
 */
namespace Dusmere.Game.Tests.Run;

using System;
using System.Linq;
using Dusmere.Game.Tests.Events;
using Dusmere.Game.Tests.Map;
using Dusmere.QellData;
using Xunit;
using static RunGame;

public sealed class PriceTests
{
    [Fact]
    public void The_exact_price_is_enough_and_one_coin_less_is_not()
    {
        using var game = OnMap();
        Run.Job.increment!.OpenBribe = 1;

        HouseTests.Build(GridType.CardShop);
        var shop = game.Asked<ShopPrompt>();
        var ware = shop.Offers.First();
        Check(ShopPrompt.PriceOf(ware), () => shop.Buy(ware));

        var visit = Drawn.Open("@MMM");
        visit.Floor.needKillNum = 1;
        Check(Exploration.BribeCost, () => visit.Bribe(visit.Map.At(0, 1)!));

        // The short attempt comes first and must leave the coins untouched, so that the same
        // purchase can be tried again and end at zero.
        static void Check(int price, Action pay)
        {
            Hero.coin = price - 1;
            pay();
            Assert.Equal(price - 1, Hero.coin);
            Hero.coin = price;
            pay();
            Assert.Equal(0, Hero.coin);
        }
    }

    [Fact]
    public void Another_offer_of_cards_is_on_sale_for_the_exact_price()
    {
        using var game = OnMap();
        (Run.Job.increment!.OpenRefreshCard, Hero.RefreshCardNum) = (1, 1);
        game.Fight(isWon: true);
        game.AnswerUntil<CardChoicePrompt>();
        var choice = game.Asked<CardChoicePrompt>();

        // The tuple is evaluated from left to right, so the hero is left with exactly CostCoin for
        // the Reroll that follows.
        Assert.Equal((false, true), (IsOnSale(choice.CostCoin - 1), IsOnSale(choice.CostCoin)));
        Assert.True(choice.Reroll());

        bool IsOnSale(int gold)
        {
            Hero.coin = gold;
            return choice.Answers.Any(static answer => answer.Verb == nameof(choice.Reroll));
        }
    }
}
