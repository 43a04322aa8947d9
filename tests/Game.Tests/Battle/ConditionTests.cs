/*
 * Checks conditions on effects, buffs and cards by playing each one where it should fit and where
 * it should fail. The first two theories attach the condition to a gift of three layers of buff 1,
 * built by Gift, and read the hero's layers afterwards: 3 if it came, 0 if not. The last theory
 * asks instead whether a card with several conditions can be played. A further test reads the data
 * rows of the first two by reflection and fails if a registered condition has no case.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using System.Reflection;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>
/// A condition newly registered in ConditionLogicManager needs a row in one of the first two
/// theories, with its failing form as the last argument.
/// </summary>
public sealed class ConditionTests
{
    [Fact]
    public void Every_condition_is_tried_fitting_and_failing()
    {
        using var game = new BattleFixture();
        // GetMethod finds only public methods here, so both theories have to stay public.
        string[] tests =
        [
            nameof(An_effect_of_a_card_comes_only_when_its_condition_fits),
            nameof(A_buff_acts_at_its_moment_when_its_condition_fits),
        ];
        // Only the last argument of a row is parsed, which is the failing condition. The fitting
        // one must therefore use the same key, and no parameter may be added behind it.
        var tried = tests
            .SelectMany(test => typeof(ConditionTests).GetMethod(test)!.GetCustomAttributes<InlineDataAttribute>())
            .Select(row => IntentionDataConditionBase.ParseCondition((string)row.Data[^1]!)!.Key);

        // The check goes one way: keys that are registered but not tried are reported, not the
        // reverse.
        Assert.Empty(ConditionLogicManager.Instance.Keys.Except(tried));
    }

    /// <summary>
    /// The battle is that of <see cref="SampleEffects.NewGame"/>; the card that asks has left the hand for the grave. The
    /// effect named first happens before it is played.
    /// </summary>
    [Theory]
    [InlineData("", "SelfHpValue==30", "SelfHpValue!=30")]
    [InlineData("", "SelfMaxHp>=40", "SelfMaxHp>40")]
    [InlineData("", "SelfHpRange>0.7", "SelfHpRange<0.7")]
    [InlineData("", "EnemyHpValue<=40", "EnemyHpValue<40")]
    [InlineData("", "EnemyMaxHp==50", "EnemyMaxHp==40")]
    [InlineData("", "EnemyHpRange==0.8", "EnemyHpRange>0.8")]
    [InlineData("", "SelfHpThanEnemy==-10", "SelfHpThanEnemy>0")]
    [InlineData("AddGold;7", "PlayerGoldValue==7", "PlayerGoldValue<7")]
    [InlineData("AddGold;7", "SelfGoldValue==0", "SelfGoldValue>0")]
    [InlineData("", "SelfHandCard==5", "SelfHandCard==4")]
    [InlineData("RandomFreezeCard;2;2", "SelfFreezableCard==2", "SelfFreezableCard==4")]
    [InlineData("", "SelfDeckCard==5", "SelfDeckCard==6")]
    [InlineData("", "SelfDeck==5", "SelfDeck==6")]
    [InlineData("", "SelfGraveCard==3", "SelfGraveCard==2")]
    [InlineData("", "EnemyHandCard==4", "EnemyHandCard==5")]
    [InlineData("", "EnemyDeckCard==4", "EnemyDeckCard==5")]
    [InlineData("", "EnemyGraveCard==2", "EnemyGraveCard==0")]
    [InlineData("", "SelfHandCardMinusEnemyHandCard==1", "SelfHandCardMinusEnemyHandCard<1")]
    [InlineData("", "CardTypeNum==5;0;0;1", "CardTypeNum==5;1;0;1")]
    [InlineData("", "CardIdNum==5;0;0;2-3", "CardIdNum==5;0;0;7")]
    [InlineData("", "ElementCardNum==5;0;0;1", "ElementCardNum==5;0;0;2")]
    [InlineData("", "CardFreezeNum==1;0;0", "CardFreezeNum==1;0;2")]
    [InlineData("", "Buff==0;2;4", "Buff==1;2;4")]
    [InlineData("", "BuffCompare==4;0-2-3", "BuffCompare==4;1-2-3")]
    [InlineData("", "BuffPoolTypeNum==1;0;2-3", "BuffPoolTypeNum==2;0;2-3")]
    [InlineData("AddBuff;3;1", "BuffCompare==-3;2-3-3", "BuffCompare==-3;0-3-3")]
    [InlineData("AddBuff;3;1", "BuffPoolTypeNum==1;1;2-3", "BuffPoolTypeNum==1;2;2-3")]
    [InlineData("", "CardTypeNum==12;2;3;1", "CardTypeNum==12;1;3;1")]
    [InlineData("", "CardIdNum==2;1;3;1", "CardIdNum==2;1;1;1")]
    [InlineData("", "ElementCardNum==12;0;3;5", "ElementCardNum==12;2;3;5")]
    [InlineData("RandomFreezeCard;2;2@Enemy", "CardFreezeNum==3;2;0", "CardFreezeNum==3;0;0")]
    [InlineData("", "Expression==9;Self_HandNum+4", "Expression>9;Self_HandNum+4")]
    [InlineData("", "TriggerChance>=0", "TriggerChance>1")]
    [InlineData("", "AlwaysFail==0", "AlwaysFail==1")]
    [InlineData("", "IsBossBattle==0", "IsBossBattle==1")]
    [InlineData("", "IsStunned==0", "IsStunned==1")]
    [InlineData("FunctionNULL", "CardPlayedID==998", "CardPlayedID==2")]
    [InlineData("FunctionNULL", "CardAffixType==0", "CardAffixType==-1")]
    [InlineData("FunctionNULL", "CardPlayedExile==0", "CardPlayedExile==1")]
    [InlineData("FunctionNULL", "CardPlayedElement##0", "CardPlayedElement##1")]
    [InlineData("FunctionNULL", "CardPlayedType##0", "CardPlayedType!#0")]
    public void An_effect_of_a_card_comes_only_when_its_condition_fits(string before, string fits, string fails)
    {
        // Builds a new game for each call, so the fitting and the failing condition meet the same
        // state.
        int ShieldWon(string condition)
        {
            using var game = SampleEffects.NewGame(isCalm: true);
            if (before.Length > 0)
            {
                // This plays card 999 first. The cases on CardPlayed conditions thus also show
                // that the card now asking, 998, is meant and not the one before it.
                game.Do(before);
            }

            // Card has already stored this row without effects, so it is added again below once
            // its Intentions name the gift.
            var card = game.Card(998);
            card.Intentions = Gift(game, "NULL", condition).proro_key_1;
            game.Tables.Add(card);
            game.Play(998);
            return game.Player.getBuffLayer(1);
        }

        // For SelfHpRange the hero's 30 of 40 HP give 0.75: above 0.7 the gift comes and leaves 3
        // layers, below 0.7 it doesn't and leaves 0.
        Assert.Equal((3, 0), (ShieldWon(fits), ShieldWon(fails)));
    }

    /// <summary>
    /// The rows also pin the moment of asking. At WhenRoleCardPlaying the hand counts 6, the usual
    /// 5 and the card being played; at AfterAllIntentionRaised the 5 damage is already done, and
    /// the monster's 40 HP have become 35.
    /// </summary>
    [Theory]
    [InlineData("RoleDrawCard", "DrawCard;1", "DrawCardType##1", "DrawCardType##7")]
    [InlineData("AfterRoleRaisedIntention", "SetCriticalRate;1|Damage;5@Enemy", "Crit==1", "Crit==2")]
    [InlineData("AfterRoleRaisedIntention", "RandomDiscard;1", "IsDiscard==1", "IsDiscard==2")]
    [InlineData("AfterBuffAdded", "AddBuff;3;1@Enemy", "BuffAddedID##3", "BuffAddedID##2")]
    [InlineData("AfterBuffAdded", "AddBuff;3;1@Enemy", "BuffAddedID!#1", "BuffAddedID!#3")]
    [InlineData("AfterRoleRaisedIntention", "FunctionNULL", "IntentionType##PlayCardCost", "IntentionType##Counter")]
    [InlineData("AfterAllIntentionRaised", "AddDizziness;100@Enemy", "IsStunned==1", "IsStunned==2")]
    [InlineData("WhenRoleCardPlaying", "FunctionNULL", "SelfHandCard==6", "SelfHandCard==5")]
    [InlineData("AfterAllIntentionRaised", "Damage;5@Enemy", "EnemyHpValue==35", "EnemyHpValue==99")]
    [InlineData("WhenCombatEnd", "Damage;99@Enemy", "EnemyHpValue<=0", "EnemyHpValue>0")]
    public void A_buff_acts_at_its_moment_when_its_condition_fits(string timing, string effects, string fits, string fails)
    {
        int ShieldWon(string condition)
        {
            using var game = SampleEffects.NewGame(isCalm: true);
            // The result is read from the layers of buff 1, so layers from the sample game have to
            // go first, and no other buff may interfere.
            game.Player.ClearAllBuff();
            game.Enemy.ClearAllBuff();
            game.Buff(7, Gift(game, timing, condition));
            game.Center.BuffLogic.AddBuffLayer(game.Player, 7, 1, null, isFromRune: false);
            // The parts become effects of one card and run in order, so SetCriticalRate is in
            // force when the damage behind it is dealt.
            game.Do(effects.Split('|'));
            return game.Player.getBuffLayer(1);
        }

        // Exactly 3 also means that the buff acted once; a second time would add 3 more layers.
        Assert.Equal((3, 0), (ShieldWon(fits), ShieldWon(fails)));
    }

    /// <summary>The hero has 40 HP and an empty grave, and fights a boss.</summary>
    [Theory]
    [InlineData("SelfHpValue>30|IsBossBattle==1", true)]
    [InlineData("SelfHpValue>30|SelfHpValue>50", false)]
    [InlineData("!SelfHpValue>50|SelfHpValue>30", true)]
    [InlineData("!SelfHpValue>50|SelfHpValue<30", false)]
    [InlineData("CardPlayedID==-1|CardPlayedExile==-1|CardAffixType==-1", true)]
    [InlineData("!CardPlayedType!#3|CardPlayedElement!#3|DrawCardType!#3|CardPlayedType==0", false)]
    [InlineData("SelfHpValue##40", false, "para is  error!")]
    [InlineData("NoSuchWord==0", false, "condition [NoSuchWord] not implement!")]
    public void All_conditions_of_a_card_must_fit_or_one_after_an_exclamation_mark(string conditions, bool isPlayable, string? error = null)
    {
        using var game = new BattleFixture();
        game.Monster.type = 1;
        var row = game.Card(2, "FunctionNULL");
        row.Conditions = conditions;
        // Stored again now that its Conditions are set, and before Start puts the card into the
        // hand.
        game.Tables.Add(row);
        game.Start(2);

        // The deck is this one card, so the count is 0 or 1. At 40 HP, SelfHpValue>30 fits and
        // SelfHpValue>50 doesn't: joined plainly they forbid the card, but behind an exclamation
        // mark the one that fits is enough.
        Assert.Equal(isPlayable, game.Battle.GetPlayableCards().Count == 1);
        Assert.True(error is null || game.Errors.Exists(text => text.Contains(error, StringComparison.Ordinal)));
        // Expected errors are cleared because Dispose fails on any that are left. Without an
        // expected error nothing is removed, so a surprise still fails the test.
        game.Errors.RemoveAll(_ => error is not null);
    }

    /// <summary>
    /// The effect names no target and so goes to Self, while the timing role All lets it answer to
    /// either side. Intention stores the row before the condition is on it, hence the second Add.
    /// </summary>
    private static Intention Gift(BattleFixture game, string timing, string condition)
    {
        var gift = game.Intention("AddBuff;1;3", timing, "All");
        gift.conditions.Add(IntentionDataConditionBase.ParseIntentionCondition(condition));
        game.Tables.Add(gift);
        return gift;
    }
}
