/*
 * Plays battle effects written as text scripts and compares what they change, deal or log with the
 * expected values. The outcome rows come from EffectOutcomes: one test proves that no registered
 * function lacks a row, and two theories send the rows through Check, which plays them under
 * several seeds with EffectScene. The other tests build scenes or rows of their own for the
 * preview, the promised parameter forms, faulty parameters and buffs whose parameters grow with
 * their layers.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using System.Reflection;
using Xunit;

public sealed class FunctionTests
{
    public static TheoryData<string, string> OfTheHero => [.. EffectOutcomes.OfTheHero];

    public static TheoryData<string, string> OfTheMonster => [.. EffectOutcomes.OfTheMonster];

    [Fact]
    public void Every_function_is_tried_with_its_outcome()
    {
        // Held only for its lifetime: the registered function keys are read while the fixture
        // exists.
        using var game = new BattleFixture();
        // The functions under test stand behind the last '>', one per blank. Of each, the leading
        // '+' or '$' and all from the first ';' or '@' on are cut, so "Suicide >
        // +NoCritDamage;5@Enemy" yields an empty word and "NoCritDamage".
        var tried = EffectOutcomes.OfTheHero
            .SelectMany(row => row.Script.Split('>')[^1].Split(' '))
            .Select(effect => effect.TrimStart('+', '$').Split(';', '@')[0]);

        // The comparison goes one way: a registered key without a row fails, while extra words,
        // such as the empty one left by the blank after '>', do no harm.
        Assert.Empty(FunctionLogicManager.Instance.Keys.Except(tried));
    }

    [Theory]
    [MemberData(nameof(OfTheHero))]
    public void A_function_changes_this_and_nothing_else(string script, string changes) => Check(script, changes, isMonsterActing: false);

    [Theory]
    [MemberData(nameof(OfTheMonster))]
    public void A_function_of_the_monster_changes_this_and_nothing_else(string script, string changes) =>
        Check(script, changes, isMonsterActing: true);

    /// <summary>The last effect measures what the others did in the preview.</summary>
    [Theory]
    [InlineData("DiscardAll DamageByData;Self_GraveNum@Enemy", 6)]
    [InlineData("RandomDiscard;2 DrawCard;1 RandomStealCardFromHand;1@Enemy DamageByData;Self_HandNum@Enemy", 4)]
    [InlineData("SetNextDrawCardExtra;1 DrawCard;1 DamageByData;Self_HandNum@Enemy", 5)]
    [InlineData("DrawCard;9 DamageByData;Self_GraveNum@Enemy", 5)]
    [InlineData("ShuffleCardsFromGrave;9 DamageByData;Self_DeckNum@Enemy", 6)]
    [InlineData("DiscardCard;2 CopyCardPlaying;0;1;0 DrawRandomDeckToHandByElement;1;1 DamageByData;Self_HandNum@Enemy", 3)]
    [InlineData("CreateCardsToHandById;71;1 MoveCardFromDeckToHand;21 DamageByData;Self_HandNum@Enemy", 5)]
    [InlineData("ChangeCardValue;1;5 DamageByCardValue;1;1@Enemy", 7)]
    [InlineData("RandomFreezeCard;2;1 AddBuffByHandFreeze;0;1;1 DamageBySelfBuff;1;1@Enemy", 3)]
    [InlineData("AddDizziness;100@Enemy AddDizziness;100@Enemy ChangeBuffToStunCount;3@Enemy HitByExpression;Enemy_3@Enemy", 1)]
    [InlineData("SetCriticalRate;1 +ChangeDamageByChance;9;1 +ChangeDamage;1 Damage;4@Enemy", 5)]
    public void A_preview_counts_only_on_what_it_may(string effects, int damage)
    {
        // Blanks separate the effects, so an effect in these rows can't contain one itself.
        using var scene = new EffectScene(effects.Split(' '));

        CardSimulationManager.Simulate(scene.Card, isFilterSpecialWhenSimulator: false);

        // The card is only simulated and never played, so this is the figure that the preview
        // leaves on it.
        Assert.Equal(damage, scene.Card.RealDamagePoint);
    }

    /// <summary>Authors are told the form, and the builder accepts what follows it.</summary>
    [Fact]
    public void Every_function_reads_what_its_form_promises()
    {
        using var game = new BattleFixture();
        // A type that carries several of these attributes is tried once for each of them.
        foreach (var function in typeof(FunctionBase).Assembly.GetTypes()
            .SelectMany(type => type.GetCustomAttributes<BattleFunctionAttribute>()))
        {
            // Builds one sample value per part of the form, after cutting the ";..." of an open
            // list. A form "a;b-c;number;..." becomes 1, 1-2 and 0.5. An empty form leaves no
            // parts, so that the key then stands alone, without a semicolon.
            var parameters = function.Form.Replace(";...", "").Split(';', StringSplitOptions.RemoveEmptyEntries)
                .Select(part => part.Contains('-') ? "1-2" : part is "number" or "share" ? "0.5" : "1");
            // The getter is read for its side effect: it parses the row, so the discarded read
            // must stay.
            _ = game.Tables.Intention(game.Intention(string.Join(';', parameters.Prepend(function.Key))).proro_key_1)!.Functions;
        }
    }

    /// <summary>The error comes when the row is read, so the content builder meets it first.</summary>
    [Theory]
    [InlineData("AddBuff;1", "paras count error, need[2], now [1]", 0)]
    [InlineData("AddBuff;1; ", "parse func error AddBuff;1; ", 0)]
    [InlineData("AddHp;99999999999", "can not convert the string to int [99999999999]", 0)]
    [InlineData("AddBuffByActionNum;0;1;2;9", "Function AddBuffByActionNum 填写有误请仔细检查AddBuffByActionNum;0;1;2;9", 0)]
    [InlineData("AddBuffByActionNum;own;1;2", "can not convert the string to int [own]", 6)]
    [InlineData("AddBuffByHandCardType;0;1;1;2;9", "paras count error", 4)]
    [InlineData("BuffAddBuffByLayer;1;2;half", "can not convert the string to float [half]", 0)]
    [InlineData("GetRandomBuff;1-3;2;1-1", "Function GetRandomBuff 填写有误请仔细检查", 0)]
    [InlineData("AddBuffByBuffCompare;1;1;0-2;3", "Function AddBuffByBuffCompare is error", 4)]
    [InlineData("RemoveByIdList;11-12;2", "FunctionLogicRemoveByIdList para error RemoveByIdList;11-12;2", 0)]
    [InlineData("AddCardBySelectWithinRange;2;1;71", "cardNum < selectNum", 0)]
    public void A_bad_parameter_is_logged_with_its_row_and_the_card_goes_on(string effect, string error, int shield)
    {
        using var scene = new EffectScene([effect, "AddGold;1"]);
        // Index 0 is the card's payment, so the first effect of the scene is the intention at
        // index 1.
        var row = scene.Card.intentions[1].Definition;

        // Parsing happens on this read, so the error has to be in the log before the card is
        // played at all.
        _ = row.Functions;
        Assert.Contains(
            scene.Game.Errors,
            text => text.Contains(error, StringComparison.Ordinal) && text.EndsWith($"({row.Name})", StringComparison.Ordinal));
        scene.Game.Errors.Clear();

        scene.Play(scene.Card);
        // Gold rising from 10 to 11 proves that the effect behind the bad one was carried out. The
        // shield tells whether the bad one still had an effect: mostly 0, but 4 or 6 where the
        // logged error doesn't stop it.
        Assert.Equal((shield, 11), (scene.Game.Player.GetShieldLayer(), scene.Game.Player.heroData.coin));
    }

    /// <summary>The buff has 3 layers; its holder 2 action points.</summary>
    [Theory]
    [InlineData("AddBuff;1;2", "0;1", 6)]
    [InlineData("AddBuff;1;2", "0", 2)]
    [InlineData("AddBuffByActionNum;0;1;1.5", "1;0;1", 9)]
    [InlineData("AddBuffPool;1-1;2", "1;1", 12)]
    [InlineData("AddBuff;1;2", "1", 2, true)]
    public void The_flagged_parameters_of_a_buff_grow_with_its_layers(string effect, string flags, int shield, bool isError = false)
    {
        using var game = new BattleFixture();
        var row = game.Intention(effect, "AfterRoleCardPlayed");
        // Flags match the parameters by position. With 3 layers, "0;1" turns "AddBuff;1;2" into 2
        // * 3 = 6 shield, and "0" leaves it at 2. In "AddBuffByActionNum;0;1;1.5" the flagged 1.5
        // becomes 4.5, times 2 action points is 9. A flag on the id of AddBuff logs an error and
        // leaves the 2.
        row.isFunctionByBuffLayer = flags;
        game.Buff(1);
        game.Buff(5, row);

        // The action point goes first, so that 2 are left when the buff acts. The same call that
        // brings buff 5 also sets it off, as nothing is played afterwards.
        game.Start().Do("AddAction;-1", "AddBuff;5;3");

        Assert.Equal((shield, isError), (game.Player.GetShieldLayer(), game.Errors.Count > 0));
        game.Errors.Clear();
    }

    private static void Check(string script, string changes, bool isMonsterActing)
    {
        // A row may name several outcomes with " or " between them. Each is put in order by
        // EffectScene, so the order of the words in the table doesn't matter.
        var expected = changes.Split(" or ").Select(outcome => EffectScene.InOrder(outcome.Split(' '))).ToList();
        // One outcome is tried with seeds 1 and 2, which also shows that chance has no say in it;
        // several get seeds 1 to 16. An outcome too rare to come up in 16 seeds would fail the
        // row.
        var seeds = Enumerable.Range(1, expected.Count == 1 ? 2 : 16);

        var found = seeds.Select(seed => EffectScene.Changes(script, seed, isMonsterActing)).Distinct();

        // Both sides are sorted, so this compares sets: an outcome that was never reached fails
        // just as one that the row doesn't name. The found ones are distinct, so a row must not
        // name the same outcome twice.
        Assert.Equal(string.Join(" or ", expected.Order(StringComparer.Ordinal)), string.Join(" or ", found.Order(StringComparer.Ordinal)));
    }
}
