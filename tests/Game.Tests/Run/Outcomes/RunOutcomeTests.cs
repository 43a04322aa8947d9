/*
 * Plays the rows of RunOutcomes through RunScene and compares the answer as one exact string, so a
 * change that a row doesn't name fails its test just as a missing one does. The properties only
 * copy those arrays into the form that xUnit's theories take. A last test guards the rows
 * themselves: it gathers names by reflection from an enum, from table columns and from rule
 * attributes, and fails on a name that no row tries. A new rule of these families therefore needs
 * a row as well.
 */
namespace Dusmere.Game.Tests.Run;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class RunOutcomeTests
{
    /// <summary>
    /// Columns drops these property names, so they need no row. The match is exact, upper and lower
    /// case included.
    /// </summary>
    private static readonly string[] TextsAndKeys = ["proro_key_1", "UnknownFields", "ID", "level", "name", "icon", "description", "desc"];

    public static TheoryData<string, string> Awards => [.. RunOutcomes.OfAwards];

    public static TheoryData<string, string> Offers => [.. RunOutcomes.OfOffers];

    public static TheoryData<string, string> StartGifts => [.. RunOutcomes.OfStartGifts];

    public static TheoryData<string, string> Runes => [.. RunOutcomes.OfRunes];

    public static TheoryData<string, string> Talents => [.. RunOutcomes.OfTalents];

    public static TheoryData<string, string> Difficulties => [.. RunOutcomes.OfDifficulties];

    public static TheoryData<string, string> LastPages => [.. RunOutcomes.OfLastPages];

    [Theory]
    [MemberData(nameof(Awards))]
    public void An_award_changes_this_and_nothing_else(string award, string changes) =>
        Assert.Equal(changes, RunScene.ChangesOfAward(award));

    [Theory]
    [MemberData(nameof(Offers))]
    public void An_award_is_offered_where_its_columns_say(string columns, string places) =>
        Assert.Equal(places, RunScene.PlacesOfAward(columns));

    [Theory]
    [MemberData(nameof(StartGifts))]
    public void A_gift_for_the_start_changes_this_and_nothing_else(string effect, string changes) =>
        Assert.Equal(changes, RunScene.ChangesOfStartGift(effect));

    [Theory]
    [MemberData(nameof(Runes))]
    public void A_rune_changes_this_and_nothing_else(string effect, string changes) =>
        Assert.Equal(changes, RunScene.ChangesOfRune(effect));

    [Theory]
    [MemberData(nameof(Talents))]
    public void A_talent_changes_this_and_nothing_else(string script, string changes) =>
        Assert.Equal(changes, RunScene.ChangesOfTalents(script));

    [Theory]
    [MemberData(nameof(Difficulties))]
    public void A_difficulty_changes_this_and_nothing_else(string script, string changes) =>
        Assert.Equal(changes, RunScene.ChangesOfDifficulty(script));

    [Theory]
    [MemberData(nameof(LastPages))]
    public void A_difficulty_changes_this_at_the_end_and_nothing_else(string script, string changes) =>
        Assert.Equal(changes, RunScene.ChangesOfDifficulty(script, isLastPage: true));

    [Fact]
    public void Everything_that_a_run_hands_out_has_its_row()
    {
        // Counted together, since some columns are tried only at the end of a run: RewardAddition
        // stands in OfLastPages alone.
        var difficulties = RunOutcomes.OfDifficulties.Concat(RunOutcomes.OfLastPages).ToArray();
        Assert.Empty(Enum.GetNames<StaffType>().Except(Tried(RunOutcomes.OfAwards)));
        // The kind and the amount are what OfAwards varies, so they are not asked for here.
        Assert.Empty(Columns<DropStaff>().Except(["type", "num"]).Except(Tried(RunOutcomes.OfOffers)));
        Assert.Empty(Keys("startingGift").Except(Tried(RunOutcomes.OfStartGifts)));
        Assert.Empty(Keys("runeEffect").Except(Tried(RunOutcomes.OfRunes)));
        Assert.Empty(Keys("talentEffect").Except(Tried(RunOutcomes.OfTalents)));
        // The column effect holds the scripts whose keys are already asked for one by one.
        Assert.Empty(Keys("difficultyEffect").Concat(Columns<GameDifficulty>()).Except(["effect"]).Except(Tried(difficulties)));
    }

    /// <summary>
    /// Finds rules only in the assembly that declares RuleAttribute; a type with several attributes
    /// yields a key for each.
    /// </summary>
    private static IEnumerable<string> Keys(string family) => typeof(RuleAttribute).Assembly.GetTypes()
        .SelectMany(static type => type.GetCustomAttributes<RuleAttribute>())
        .Where(rule => rule.Family == family)
        .Select(static rule => rule.Key);

    private static IEnumerable<string> Columns<T>() => typeof(T).GetProperties().Select(static column => column.Name).Except(TextsAndKeys);

    /// <summary>
    /// Only what follows the last "&gt;" counts as tried: "AddRefreshNum;1 &gt; OpenRefreshCard"
    /// yields OpenRefreshCard, and AddRefreshNum needs a row of its own. Pieces of values, like the
    /// "1" and "3" from "ChestNum=0;0|1;1|3;3", come out too, but do no harm, as the names are only
    /// subtracted.
    /// </summary>
    private static IEnumerable<string> Tried((string Script, string)[] rows) =>
        rows.SelectMany(static row => row.Script.Split('>')[^1].Split(' ', '|')).Select(static entry => entry.Split(';', '=', '@')[0]);
}
