/*
 * Plays effects written as text, such as "Damage;5@Enemy", in prepared battles and checks what
 * they do. SampleEffects supplies both the sample texts and the battle: one test compares the
 * samples with the registered functions, another runs each sample and a few turns after it, and a
 * table of cases pins exact numbers. The last test builds its own small battle to see which cards
 * may be copied. A new function therefore needs a sample first, and a case in the table if its
 * result can be measured as one number.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;

public sealed class EffectTests
{
    /// <summary>
    /// Each sample becomes a test case of its own, so a failure names the effect that caused it.
    /// </summary>
    public static TheoryData<string> AllFunctions => [.. SampleEffects.All];

    [Fact]
    public void Every_function_has_a_sample()
    {
        using var game = new BattleFixture();
        var missing = new HashSet<string>(FunctionLogicManager.Instance.Keys);
        // The name of a function ends at the first ';' or '@', whichever comes first:
        // "Damage;5@Enemy" gives Damage, and "Suicide@Enemy", which has no arguments, gives
        // Suicide.
        missing.ExceptWith(Array.ConvertAll(SampleEffects.All, effect => effect.Split(';', '@')[0]));
        // The match is exact in both directions: a function registered without a sample fails
        // here, and so does a sample added for ExecuteCardCost while this list still names it.
        Assert.Equal(["ExecuteCardCost"], missing);
    }

    [Theory]
    [MemberData(nameof(AllFunctions))]
    public void The_battle_goes_on_after_every_effect(string effect)
    {
        using var game = SampleEffects.NewGame();
        game.Do(effect);
        Assert.False(game.Center.Stage.IsInStopLogic);
        // Some effects end the battle at once, as Suicide@Enemy can, so the loop stops when it is
        // over. Nothing is asserted about these turns; they only have to run without an exception.
        for (int i = 0; i < 3 && !game.Battle.IsOver; i++)
        {
            game.Battle.EndTurn();
        }
    }

    /// <summary>
    /// The hero has 30 of 40 HP, 5 mana, 3 action points, 5 cards in the hand, 5 in the deck, 2 in the grave and 4 layers of
    /// buff 2; the monster 40 of 50 HP, 4 cards in the hand and 4 layers of buff 3. All the hero's cards are of type 1 and
    /// cost 1; one card of each hand is frozen.
    /// </summary>
    [Fact]
    public void Effects_change_what_they_name()
    {
        // The hero's bounds show in the cases: AddHp;15 gains only 10, because 30 stops at the
        // maximum of 40. AddMaxHp;-20 loses 10, because the new maximum of 20 pulls the HP down
        // with it. AddHpByPercent;-0.9 loses 29 and leaves 1.
        var hp = (BattleFixture game) => game.Player.heroData.hp;
        // Damage;99 counts as -40, since HP end at 0. After LockHp;7 the same damage leaves 7,
        // hence -33.
        var enemyHp = (BattleFixture game) => game.Enemy.heroData.hp;
        // Most cases multiply a count by a factor: five cards in the hand times 2 make 10.
        // Fractions are cut: 10 of 40 HP lost are 25 percent, which holds two full tens, so
        // AddBuffByLostHpPercent;1;10 gives 2.
        var shield = (BattleFixture game) => game.Player.getBuffLayer(1);
        var buff2 = (BattleFixture game) => game.Player.getBuffLayer(2);
        // The hands begin at 5 and 4 cards, so EqualHandCardNum;0 takes one from the hero, while
        // EqualHandCardNum;1 is measured on the monster, which gains one.
        var hand = (BattleFixture game) => game.Player.HandNum;
        var deck = (BattleFixture game) => game.Player.DeckNum;
        // Five cards at cost 1 begin with a sum of 5. AddCostRandom;2;3;1 raises two of them by 3
        // each, hence 6. A card that leaves the hand would lower the sum as well, so this measure
        // suits only effects that keep the hand together.
        var cost = (BattleFixture game) =>
        {
            int sum = 0;
            game.Player.cardHands.ForEach(card => sum += card.TempActionCost);
            return sum;
        };
        (string Effect, Func<BattleFixture, int> Measure, int Change)[] cases =
        [
            ("Damage;5@Enemy", enemyHp, -5), ("PhysicalDamageStep;2-3-4@Enemy", enemyHp, -9),
            ("DamageBySelfProperty;2;mp@Enemy", enemyHp, -10), ("DamageByData;Self_HandNum@Enemy", enemyHp, -5),
            ("DamageExpression;Self_HandNum*2+1@Enemy", enemyHp, -11), ("DamageBySelfBuff;2;1.5@Enemy", enemyHp, -6),
            ("Damage;99@Enemy", enemyHp, -40), ("Suicide@Enemy", enemyHp, -40), ("LockSubHp;3@Enemy|Damage;5@Enemy", enemyHp, -3),
            ("LockHp;7@Enemy|Damage;99@Enemy", enemyHp, -33), ("SetHpValue;12", hp, -18), ("AddHpByCurrentHp;20", hp, 6),
            ("AddHpByPercent;-0.9", hp, -29), ("AddHp;15", hp, 10), ("LockAddHp;3|AddHp;5", hp, 3), ("AddMaxHp;-20", hp, -10),
            ("AddMaxHpByPercent;0.1", game => game.Player.heroData.maxhp, 4), ("AddManaTemporary;0.5", game => game.Player.Mpt, 2),
            ("AddPropertyByMultiple;0.5;mp", game => game.Player.Mp, 2),
            ("AddDizziness;150@Enemy", game => game.Enemy.heroData.dizziness, 25), ("CostAllMana", game => game.Player.MpAll, -5),
            ("AddAction;2", game => game.Player.Action, 2), ("AddBuffByActionNum;0;1;2", shield, 6),
            ("AddBuffByDeckCards;0;1;2", shield, 10), ("AddBuffByHandFreeze;0;1;2", shield, 2),
            ("AddBuffByHandCardType;0;1;1;2", shield, 10), ("AddBuffBySelfAllCardType;0;2;1", shield, 6),
            ("AddBuffBySelfProperty;1;2;mp", shield, 10), ("AddBuffByHandCard;1;2", shield, 10), ("AddBuffByGraveCard;1;2", shield, 4),
            ("AddBuffByEnemyHandCard;1;2", shield, 8), ("AddBuffByLostHp;1;0.5", shield, 5), ("AddBuffByEnemyLostHp;1;0.5", shield, 5),
            ("AddBuffByLevel;1;2", shield, 6), ("AddbuffByPercent;2;1", buff2, 4), ("AddBuffByMaxHp;1;0.1@Enemy", shield, 4),
            ("AddBuffByHp;1;10", shield, 3), ("AddBuffByLostHpPercent;1;10", shield, 2), ("AddBuffByBuffCompare;1;1;0-2;1-9", shield, 4),
            ("AddBuffByBuffPoolType;0;1;2;2-3", shield, 2), ("AddBuffByCardPool;0;0;1;2;2-3", shield, 10),
            ("AddBuffByCardType;1;0;1;2", shield, 10), ("AddBuffByEnemyCardType;1;0;0;2", shield, 8), ("AddBuffPool;1-3;2", shield, 2),
            ("AddBuffByOffsetOtherBuff;1;6;2", shield, 2), ("BuffAddBuffByLayer;1;2;1.5", shield, 6),
            ("AddBuffByEnemyBuffLayer;1;3;1", shield, 4), ("BuffAddBuffByLayerLimit;1;2;2;2;9", shield, 4),
            ("BuffAddBuffByPoolLayer;1;1;2-3", shield, 4), ("GetRandomOnlyBuff;2;1-2;3-1;5-5", shield, 3),
            ("CutRandomBuff;2-2;1-1;5-5", buff2, -1), ("ExchangeBuff;1;2", shield, 4), ("ConvertBuffByOther;1;2;3", shield, 4),
            ("SetBuffByEnemyBuff;3;1", shield, 4), ("SetBuffTopBySelfBuff;1;2", buff2, -4), ("SetBuffByLostHp;0;1;0.5", shield, 5),
            ("ChangeBuffToStunCount;3@Enemy", game => game.Enemy.getBuffLayer(3), -4), ("AddBuffByDiscardCard;0;1", shield, 5),
            ("DrawCard;2", hand, 2), ("DrawCard;9", hand, 5), ("DrawCardToOrderNum;7", hand, 3),
            ("DrawAllHandCardToOrderNum;11", hand, 3), ("DrawCardByBuffLayer;0;2;0.5", hand, 2), ("CantDrawCard|DrawCard;2", hand, 0),
            ("SetNextDrawCardExtra;2|DrawCard;1", hand, 3), ("DiscardAll", hand, -5), ("RandomDiscard;2", hand, -2),
            ("DiscardCard;2", hand, -2), ("DiscardCardByFreeze;3", hand, -1), ("DiscardCardOrderIds;2-3", hand, -5),
            ("DiscardCardByBuff;2;2", hand, -2), ("DiscardCardReplaceBuff;2;3", buff2, -3), ("DiscardFromDeck;2", deck, -2),
            ("EqualHandCardNum;0", hand, -1), ("EqualHandCardNum;1", game => game.Enemy.HandNum, 1), ("AddAllCardCost;1", cost, 5),
            ("SetAllCardCost;0", cost, -5), ("ChangeHandCostByPool;-3;2-3", cost, -5), ("AddCostRandom;2;3;1", cost, 6),
            ("SetCostRandom;2;0;1", cost, -2), ("AddCostBySelect;0;2;1;1", cost, 2), ("MoveCardsFromDeckToHandByType;1;2", hand, 2),
            ("RandomRemoveCard;2", hand, -2), ("RemoveCard;1", game => game.Player.cardDeserts.Count, 1),
            ("RandomStealCardFromHand;2@Enemy", hand, 2), ("StealCardFromHand;1@Enemy", hand, 1), ("StealCardFromDeck;2@Enemy", hand, 2),
            ("SelectHandCardToEnemy;2", game => game.Enemy.HandNum, 2), ("SearchCardFromDeck;2", hand, 2),
            ("SearchCardFromGrave;2", hand, 2), ("SearchCardFromHandToDeck;2", deck, 2), ("CopyCard;2", hand, 2),
            ("CreateCardsToHandById;2;3", hand, 3), ("CreateCardsToHandById;2;7", game => game.Player.GraveNum, 3),
            ("CreateCardsToHandByIdAndNum;2-3;2", hand, 4), ("CreateCardsToDeckById;2;3", deck, 3),
            ("AddCardBySelectWithinRange;1;2;2;3", hand, 1),
            ("CopyCardPlaying;0;2;0", game => game.Player.cardHands.FindAll(card => card.config.id == 999).Count, 2),
            ("RandomCopyCardFromTo;0;2;1", deck, 2), ("RandomFreezeCard;2;2", game => game.Player.FindFreezeCardNum(0), 2),
            ("FreezeCardBySelect;5;2", game => game.Player.FindFreezeCardNum(0), 4),
            ("RandomReplaceCardByFreeze;3;1", game => game.Player.cardHands.FindAll(card => card.config.id == 1).Count, 1),
            ("AddExp;3", game => game.Center.Result.rewardExpNum, 3), ("AddGold;5", game => game.Player.heroData.coin, 5),
        ];

        // Mismatches are gathered instead of asserted one by one, so a single run reports all the
        // wrong cases with their numbers.
        var wrong = new List<string>();
        foreach (var (effect, measure, expected) in cases)
        {
            // A new battle for each case keeps the effects apart, and the expected changes all
            // count from the same start.
            using var game = SampleEffects.NewGame(isCalm: true);
            int before = measure(game);
            // A case may chain effects with '|', and their order matters: CantDrawCard has to come
            // before DrawCard;2 for the hand to stay as it is.
            game.Do(effect.Split('|'));
            int change = measure(game) - before;
            if (change != expected)
            {
                wrong.Add($"{effect}: {change} instead of {expected}");
            }
        }

        Assert.Empty(wrong);
    }

    /// <summary>
    /// Cards 2 and 3 copy when played, so only card 1 may be chosen. Both copies must then be 1s,
    /// which with the three cards of the start makes 1 1 1 2 3. The second case discards the hand
    /// first, because its effect looks for cards in the grave.
    /// </summary>
    [Theory]
    [InlineData("CopyCard;2")]
    [InlineData("DiscardAll|CopyCardFromGraveToHand;2")]
    public void What_copies_is_never_copied_itself(string effects)
    {
        using var game = new BattleFixture();
        game.Card(2, "CopyCard;1");
        game.Card(3, "CopyCardFromGraveToHand;1");
        game.Start(1, 2, 3);

        game.Do(effects.Split('|'));

        // Hand and grave are counted together, since the two cases leave the cards in different
        // places; sorting then makes the order irrelevant. Card 999, which the CopyCardPlaying
        // case above counts as the card being played, is left out.
        var cards = game.Player.cardHands.Concat(game.Player.cardGraves).Select(static card => card.config.id);
        Assert.Equal([1, 1, 1, 2, 3], cards.Where(static id => id != 999).Order());
    }
}
