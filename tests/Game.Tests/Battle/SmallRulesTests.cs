/*
 * Checks small battle rules one at a time: expressions, conditions, limits, critical rates and
 * evasion. Parsing, limits and rates are pure calls with a table of inputs and results, while
 * expressions and evasion need a started battle from BattleFixture, because their values are read
 * from its roles. A fixture lives for one test case and is disposed with it.
 */
namespace Dusmere.Game.Tests;

using Dusmere.ProtoConfig;
using Xunit;

public sealed class SmallRulesTests
{
    /// <summary>
    /// Operators have no precedence, so 2+3*4 is (2+3)*4 = 20. In the same way -3+Self_Action*0.5
    /// is (-3+3)*0.5 = 0, with the hero's 3 actions. An unknown name such as Self_Nothing counts as
    /// 0.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("2+3*4", 20)]
    [InlineData("-3+Self_Action*0.5", 0)]
    [InlineData("Self_HandNum*2", 4)]
    [InlineData("Enemy_MpAll-1", 2)]
    [InlineData("Self_hp-2", 38)]
    [InlineData("Self_Nothing+CurrentRoundNum+IsMonsterBoss", 1)]
    [InlineData("Enemy_68_+Self_68_", 6)]
    [InlineData("BattleInfo_PlayerCurrentPlayNum", 1)]
    public void An_expression_is_read_from_left_to_right(string text, float value)
    {
        using var game = new BattleFixture();
        game.Buff(68);
        game.Start(1, 1).Do("AddBuff;68;6@Enemy");

        Assert.Equal(value, BattleDataGetter.GetFloatWithExpression(new BattleExpression(text), game.Player));
    }

    /// <summary>
    /// Only the first operator cuts: A&gt;B&gt;3 keeps B&gt;3 as one value. A lone = is no operator
    /// and stays with its value.
    /// </summary>
    [Theory]
    [InlineData(" Buff>=0;5;2 ", "|;Buff;>=;0;5;2")]
    [InlineData("Expression>=3;Self_hp-2", "|;Expression;>=;3;Self_hp-2")]
    [InlineData("IntentionType!#Attack", "|;IntentionType;!#;Attack")]
    [InlineData("A>B>3", "|;A;>;B>3")]
    [InlineData("Key=5", "|;Key;=5")]
    [InlineData("Key;a;b", "|;Key;;a;b")]
    [InlineData("Key>=a b", "|;Key;>=;b")]
    public void A_condition_is_cut_into_key_operator_and_values(string text, string tokens) =>
        Assert.Equal(tokens, BattleFixture.When(new Intention(), text).ConditionsStr());

    /// <summary>
    /// Values beyond the needed ones do no harm, but too few, or a key without an operator, give
    /// null.
    /// </summary>
    [Theory]
    [InlineData("Buff>=0;5;2;9", true)]
    [InlineData("Buff>=0;5", false)]
    [InlineData("BuffCompare>1;0-2-3;9", true)]
    [InlineData("BuffCompare>1", false)]
    [InlineData("CardTypeNum>1;0;0;x", false)]
    [InlineData("CardFreezeNum>1;0;0;0", false)]
    [InlineData("Expression>1", false)]
    [InlineData("SelfHpValue>1;9", true)]
    [InlineData("Key;a;b", false)]
    public void A_condition_needs_the_values_of_its_key(string text, bool isBuilt)
    {
        using var game = new TestGame();
        game.Expect("contract is error", "parse condition error", "condition Buff 参数个数不足:Buff;0;5");
        Assert.Equal(isBuilt, IntentionDataConditionBase.ParseCondition(text) is not null);
    }

    /// <summary>
    /// The tuple is evaluated from left to right, so limit and change are read after TryLimit has
    /// altered them. A change of -8 against a limit of 5 uses it up and comes out as 5, without its
    /// sign. A limit that is already 0 still cuts but doesn't trip again, and int.MaxValue isn't
    /// used up.
    /// </summary>
    [Theory]
    [InlineData(5, -8, 0, 5, true, true)]
    [InlineData(0, 3, 0, 0, true, false)]
    [InlineData(10, 4, 6, 4, false, false)]
    [InlineData(int.MaxValue, 4, int.MaxValue, 4, false, false)]
    public void A_limit_cuts_a_change_and_trips_once(int limit, int change, int left, int allowed, bool isCut, bool isTripped) =>
        Assert.Equal(
            (isCut, isTripped, left, allowed),
            (GameMath.TryLimit(ref limit, ref change, out bool isTrigger), isTrigger, limit, change));

    /// <summary>
    /// With a base of 0.2, a miss lifts 0.2 by a third to 0.2667, and a success brings 0.3333 down
    /// to 0.1111. A negative rate keeps its sign.
    /// </summary>
    [Theory]
    [InlineData(false, 0.2f, 0.2667f)]
    [InlineData(true, 0.3333f, 0.1111f)]
    [InlineData(false, -0.2f, -0.2667f)]
    public void A_miss_raises_the_chance_of_a_critical_hit_and_a_success_lowers_it(bool isSuccess, float rate, float next) =>
        Assert.Equal(next, CritUtils.GetNewRateByResult(isSuccess, rate, 0.2f), 0.0001f);

    [Fact]
    public void Nobody_evades_more_than_six_hits_of_ten()
    {
        using var game = new BattleFixture();
        game.Start().Enemy.heroData.fleeRate = 1;

        int evaded = 0;
        for (int i = 0; i < 10_000; i++)
        {
            evaded += CritUtils.JudgeCritType(result: true, 1, game.Player) == CritType.MissDamage ? 1 : 0;
        }

        // At a cap of 0.6, 6000 evasions are expected; 150 either way is about three standard
        // deviations.
        Assert.InRange(evaded, 5850, 6150);
    }
}
