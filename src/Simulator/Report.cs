/*
 * Collects the battles against one monster as plain sums and tells them as text or JSON. Means are
 * worked out only when told, so that Add can merge reports of different sizes without distorting
 * them.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Text.Json;

/// <summary>How the battles against one monster went.</summary>
internal sealed class Report(int monster, string name)
{
    public int Battles { get; set; }

    public int Wins { get; set; }

    /// <summary>Battles that were broken off because neither side could win.</summary>
    public int Unfinished { get; set; }

    public long Rounds { get; set; }

    public long Plays { get; set; }

    public long Damage { get; set; }

    /// <summary>The hero's life at the end.</summary>
    public long HpLeft { get; set; }

    /// <summary>How often the cards that were added to the deck were played.</summary>
    public long AddedPlays { get; set; }

    public double Seconds { get; set; }

    /// <summary>What was logged as an error, each text once.</summary>
    public SortedSet<string> Errors { get; } = new(StringComparer.Ordinal);

    /// <summary>
    /// Seconds is not summed, so it must be set on the report that is told. Errors are merged as a
    /// set: a text known to both counts once.
    /// </summary>
    public void Add(Report other)
    {
        Battles += other.Battles;
        Wins += other.Wins;
        Unfinished += other.Unfinished;
        Rounds += other.Rounds;
        Plays += other.Plays;
        Damage += other.Damage;
        HpLeft += other.HpLeft;
        AddedPlays += other.AddedPlays;
        Errors.UnionWith(other.Errors);
    }

    public string ToText()
    {
        // Invariant, so that the decimal point is the same on every machine.
        string text = FormattableString.Invariant(
            $"{monster} {name}: {Wins} of {Battles} won, {Mean(Rounds):0.0} rounds, {Mean(Plays):0.0} cards, {Mean(Damage):0} damage, {Mean(HpLeft):0} life left; {Battles / Seconds:0} battles and {Plays / Seconds:0} plays a second");
        text += Unfinished > 0 ? FormattableString.Invariant($"; {Unfinished} without an end") : "";
        return Errors.Count == 0 ? text : text + Environment.NewLine + "  " + string.Join(Environment.NewLine + "  ", Errors);
    }

    /// <summary>
    /// Needs Seconds above zero: otherwise the rates are infinite or not a number, which the
    /// serializer refuses by default.
    /// </summary>
    public string ToJson() => JsonSerializer.Serialize(new
    {
        monster,
        name,
        battles = Battles,
        wins = Wins,
        unfinished = Unfinished,
        meanRounds = Mean(Rounds),
        meanPlays = Mean(Plays),
        meanDamage = Mean(Damage),
        meanHpLeft = Mean(HpLeft),
        meanAddedPlays = Mean(AddedPlays),
        playsPerSecond = Math.Round(Plays / Seconds),
        battlesPerSecond = Math.Round(Battles / Seconds),
        errors = Errors,
    });

    /// <summary>
    /// The cast comes before the division, so 7 rounds in 2 battles give 3.5 and not 3. Without
    /// battles it gives 0 instead of dividing by zero.
    /// </summary>
    public double Mean(long sum) => Battles == 0 ? 0 : (double)sum / Battles;
}
