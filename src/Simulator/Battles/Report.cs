namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using Dusmere.Game;

/// <summary>How some battles went, in sums.</summary>
public sealed class Report
{
    private long lostPerMille;

    public int Battles { get; set; }

    public int Wins { get; private set; }

    /// <summary>Battles that were broken off because neither side could win.</summary>
    public int Unfinished { get; private set; }

    public long Rounds { get; private set; }

    /// <summary>The hero's cards.</summary>
    public long Plays { get; set; }

    public long MonsterPlays { get; set; }

    /// <summary>Cards of both sides that were only tried out.</summary>
    public long Previews { get; set; }

    public long Damage { get; private set; }

    /// <summary>The hero's life at the end.</summary>
    public long HpLeft { get; private set; }

    /// <summary>What a battle costs the hero on average, as a share of his maximum life.</summary>
    public double LifeLost => Mean(lostPerMille) / 1000;

    /// <summary>How often the cards that were added to the deck were played.</summary>
    public long AddedPlays { get; set; }

    public double Seconds { get; set; }

    public int Errors { get; private set; }

    /// <summary>What was logged as an error, each text once.</summary>
    public SortedSet<string> ErrorTexts { get; } = new(StringComparer.Ordinal);

    public double BattlesPerSecond => PerSecond(Battles);

    /// <summary>Cards of both sides that were really played.</summary>
    public double PlaysPerSecond => PerSecond(Plays + MonsterPlays);

    public double PreviewsPerSecond => PerSecond(Previews);

    /// <summary>Notes how a battle ended.</summary>
    public void Count(HeadlessBattle battle)
    {
        var monster = battle.Center.BattleDataMonster.heroData;
        Wins += battle.IsWon ? 1 : 0;
        Unfinished += battle.IsOver ? 0 : 1;
        Rounds += battle.Center.CurrentRoundNum;
        Damage += monster.maxhp - monster.hp;
        HpLeft += int.Max(0, battle.Center.BattleDataPlayer.heroData.hp);
        var before = battle.Center.BattleInfo.PlayerBattleDataBattleIn!;
        lostPerMille += 1000L * (before.hp - battle.Center.BattleDataPlayer.heroData.hp) / before.maxhp;
    }

    public void AddError(string text)
    {
        Errors++;
        ErrorTexts.Add(text);
    }

    public void Add(Report other)
    {
        Battles += other.Battles;
        Wins += other.Wins;
        Unfinished += other.Unfinished;
        Rounds += other.Rounds;
        Plays += other.Plays;
        MonsterPlays += other.MonsterPlays;
        Previews += other.Previews;
        Damage += other.Damage;
        HpLeft += other.HpLeft;
        lostPerMille += other.lostPerMille;
        AddedPlays += other.AddedPlays;
        Seconds += other.Seconds;
        Errors += other.Errors;
        ErrorTexts.UnionWith(other.ErrorTexts);
    }

    public double Mean(long sum) => Battles == 0 ? 0 : (double)sum / Battles;

    public override string ToString()
    {
        string text = $"{Wins} of {Battles} won, {Mean(Rounds):0.0} rounds, {Mean(Plays):0.0} cards, {Mean(Damage):0} damage, "
            + $"{100 * LifeLost:0} % of life lost; {BattlesPerSecond} battles and {PlaysPerSecond} plays a second"
            + (Unfinished > 0 ? $"; {Unfinished} without an end" : "");
        return string.Join(Environment.NewLine + "  ", ErrorTexts.Prepend(text));
    }

    public JsonObject ToJson() => new()
    {
        ["battles"] = Battles,
        ["wins"] = Wins,
        ["unfinished"] = Unfinished,
        ["meanRounds"] = Mean(Rounds),
        ["meanPlays"] = Mean(Plays),
        ["meanDamage"] = Mean(Damage),
        ["meanHpLeft"] = Mean(HpLeft),
        ["lifeLost"] = LifeLost,
        ["meanAddedPlays"] = Mean(AddedPlays),
        ["playsPerSecond"] = PlaysPerSecond,
        ["previewsPerSecond"] = PreviewsPerSecond,
        ["battlesPerSecond"] = BattlesPerSecond,
        ["errors"] = Errors,
        ["errorTexts"] = new JsonArray([.. ErrorTexts.Select(text => JsonValue.Create(text))]),
    };

    private double PerSecond(long sum) => Seconds > 0 ? Math.Round(sum / Seconds) : 0;
}
