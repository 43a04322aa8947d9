/*
 * Counts how often each timing of the battle comes and to which role it belongs. A row of the
 * table names a timing, a script that brings it about and the two expected counts. The theory
 * gives the hero a buff that answers the timing, runs the script step by step and then reads his
 * gold and psionic points as counters.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using Xunit;

public sealed class TimingTests
{
    // A card has its payment and its effects as intentions; nothing answers its finish.
    private static readonly (string Timing, string Effects, int Own, int Other)[] Rows =
    [
        ("WhenCombatStart", "start", 0, 1),
        ("WhenCombatEnd", "Suicide@Enemy", 0, 1),
        ("WhenRoleStartTurn", "ExtraTurn end end", 2, 1),
        ("WhenRoleEndTurn", "ExtraTurn end end", 2, 1),
        ("AfterRoleEndTurn", "ExtraTurn end end", 2, 1),
        ("WhenRoleCardPlaying", "FunctionNULL FunctionNULL end", 2, 1),
        ("WhenCardEffectMulti", "SetNextCardTwice;1;0 FunctionNULL", 3, 0),
        ("AfterRoleCardPlayed", "SetNextCardTwice;1;0 FunctionNULL end", 2, 1),
        ("WhenRoleRaiseIntention", "FunctionNULL|FunctionNULL", 3, 0),
        ("AfterAllIntentionRaised", "FunctionNULL|FunctionNULL", 3, 0),
        ("AfterRoleRaisedIntention", "FunctionNULL|AddPropertyByLostHp;1;1", 2, 0),
        ("AfterBuffAdded", "AddBuffPool;1-1;2|AddBuff;1;-1@Enemy", 2, 1),
        ("AfterLockSubHp", "LockSubHp;7@Enemy|PhysicalDamageStep;4-4-4@Enemy", 0, 1),
        ("AfterStunned", "AddDizziness;300@Enemy", 0, 2),
        ("RoleDrawCard", "DrawCard;2|CreateRandCardToHand;0;1;1|CreateCardsToHandById;1;9|DrawCard;1|DrawCard;1@Enemy", 3, 1),
        ("AfterRoleDied", "Suicide@Enemy", 0, 1),
    ];

    public static TheoryData<string, string, int, int> Cases => [.. Rows];

    /// <summary>
    /// The sequences are compared in order, so a new timing needs exactly one row, at the same
    /// place as in TimingManager.Keys.
    /// </summary>
    [Fact]
    public void Every_timing_is_tried() => Assert.Equal(TimingManager.Keys.Except(["NULL"]), Rows.Select(row => row.Timing));

    /// <summary>A buff of the hero counts the moments that are his own in gold, and all others in psionic points.</summary>
    [Theory]
    [MemberData(nameof(Cases))]
    public void A_moment_comes_so_often_and_belongs_to_this_role(string timing, string cards, int own, int other)
    {
        using var game = new BattleFixture();
        game.Buff(1);
        game.Buff(5, game.Intention("AddGold;1", timing), game.Intention("AddPsionic;1", timing, "Enemy"));
        game.Start([.. Enumerable.Repeat(1, 12)]);
        // Buffs that the start of the battle brought could raise moments of their own and spoil
        // the counts.
        game.Player.ClearAllBuff();
        game.Enemy.ClearAllBuff();
        // Given after the start, so the moments of the start itself aren't counted; the script
        // word "start" raises that event once more.
        game.Center.BuffLogic.AddBuffLayer(game.Player, 5, 1, null, isFromRune: false);

        // Blanks part the steps, '|' parts the effects within one step:
        // "FunctionNULL|FunctionNULL" is a single card with two effects.
        foreach (string card in cards.Split(' '))
        {
            Action step = card switch
            {
                "end" => game.Battle.EndTurn,
                "start" => () => game.Center.Events.Raise(new BattleEventBattleStart()),
                _ => () => game.Do(card.Split('|')),
            };
            step();
        }

        Assert.Equal((own, other), (game.Player.heroData.coin, game.Player.heroData.psionicNum));
    }
}
