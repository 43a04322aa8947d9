namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using Xunit;

/// <summary>Whatever an effect does to cards, the table follows it.</summary>
public sealed class CardEffectsOnTableTests
{
    private static readonly string[] Families = ["Card", "Draw", "Discard", "Remove", "Cost", "Steal"];

    /// <summary>Both sides play a card with the effect, the hero with a hand that is nearly full; then it acts as each turn ends.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Every_effect_on_cards_is_shown_as_the_rules_have_it(int third)
    {
        string[] effects = [.. SampleEffects.All.Where(IsAboutCards).Where((_, place) => place % 3 == third)];
        using var table = new CardTable();
        table.Fight.Game.Expect("draw card num : 0");
        table.Buff(2);
        table.Buff(3);
        BattleAnimData.Instance!.Speed = third % 2;
        foreach (string effect in effects.Take(Repeats.Of(effects.Length) + 3))
        {
            table.Card(2, effect, "Damage;1@Enemy").actionCost = 1;
            table.Card(3, "Damage;1@Enemy").actionCost = 2;
            table.Buff(9, table.Intention(effect, "AfterRoleEndTurn", "All"));
            table.Start([.. Enumerable.Repeat(2, 8), .. Enumerable.Repeat(3, 7)], hand: 8, monsterDeck: "2;4|3;2");
            table.Hero.AddBuff(2, 2);
            table.Fight.Monster.AddBuff(3, 2);
            for (int turn = 0; turn < 3; turn++)
            {
                table.Subject = $"{effect}, turn {turn}";

                // The second card follows before the first was shown, where that is allowed.
                foreach (var card in table.Hero.cardHands.FindAll(card => card.config.id == 2).Take(2))
                {
                    table.Cards.PlayCard(card);
                    table.Fight.Host.Run(0.1 + (turn * 0.4));
                }

                table.Settle();
                table.AssertTrue();
                table.EndTurn();
                table.AssertTrue();
                Assert.True(table.Cards.IsCardCanOpera, effect);
                if (turn == 1 && !effect.Contains("Value", StringComparison.Ordinal))
                {
                    table.Hero.AddBuff(9, 1);
                }
            }
        }
    }

    private static bool IsAboutCards(string effect) =>
        Array.Exists(Families, word => effect.Contains(word, StringComparison.Ordinal))
        && !effect.Contains("AddBuffBy", StringComparison.Ordinal);
}
