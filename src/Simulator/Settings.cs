/*
 * Defines the options of the command line as Setting objects, each with a function that turns
 * Options and a word into changed Options, or into null when the word is refused. Number, Word and
 * Range wrap such a function in a check of the value; the other options check their own or take
 * the text as it is. Setting runs the function twice: on fresh Options to validate the word, and
 * on the real ones in Apply. It must therefore depend on its two arguments and have no side
 * effects.
 */
namespace Dusmere.Simulator;

using System;
using System.Globalization;
using System.Linq;
using Dusmere.Game;

/// <summary>All options of the command line. Each command is given its own, made anew.</summary>
internal static class Settings
{
    public static Setting Job => Number("--job", "N", "The hero, by his number (1).", (options, job) => options with { Job = job });

    /// <summary>
    /// The heroes must be among those already in Options.Jobs, so the option can narrow the list
    /// but not add to it. One unknown number refuses the whole value.
    /// </summary>
    public static Setting Jobs => new(
        "--jobs",
        "N,N...",
        "Only these heroes.",
        (options, value) =>
            ToNumbers(value) is { } jobs && Array.TrueForAll(jobs, options.Jobs.Contains) ? options with { Jobs = jobs } : null);

    /// <summary>
    /// "all" hands the options back unchanged, so Monster keeps what it had. A number is not looked
    /// up here, so one without a monster passes this check.
    /// </summary>
    public static Setting Monster => new(
        "--monster",
        "ID|all",
        "Whom the hero fights (all).",
        (options, value) => value == "all" ? options : ToNumber(value) is { } monster ? options with { Monster = monster } : null);

    /// <summary>
    /// Word has refused other words before this runs, so whatever is not "first" is "typical". The
    /// account and player options rest on the same rule.
    /// </summary>
    public static Setting Deck => Word(
        "--deck",
        "typical|first",
        "That of the heroes who typically meet the monster, or the one with which a hero begins.",
        (options, deck) => options with { WantsFirstDeck = deck == "first" });

    public static Setting Difficulty => Number(
        "--difficulty",
        "0-3",
        "0 is the first.",
        (options, difficulty) => options with { Difficulty = difficulty },
        least: 0,
        most: 3);

    /// <summary>
    /// "flip" becomes "flipMode" and is parsed without regard to case. A word added to the list
    /// needs a GameMode member of that name, or Enum.Parse throws instead of giving null for a
    /// complaint.
    /// </summary>
    public static Setting Mode => Word(
        "--mode",
        "normal|challenge|flip",
        "Which kind of tale.",
        (options, mode) => options with { Mode = Enum.Parse<GameMode>(mode + "Mode", ignoreCase: true) });

    public static Setting Account => Word(
        "--account",
        "fresh|full",
        "One that has nothing yet, or every talent, card and rune.",
        (options, account) => options with { IsAccountFull = account == "full" });

    public static Setting Player => Word(
        "--player",
        "random|sensible",
        "Who plays.",
        (options, player) => options with { IsSensible = player == "sensible" });

    /// <summary>
    /// The listed words must be names in CardColorType, for the same reason as those of the mode.
    /// </summary>
    public static Setting Plan => Word(
        "--plan",
        "red|blue|purple|green|grey|golden",
        "The sensible player prefers cards of that colour.",
        (options, plan) => options with { Plan = Enum.Parse<CardColorType>(plan, ignoreCase: true) });

    /// <summary>
    /// Zero is refused, so a command that is given this option has at least one run to play.
    /// </summary>
    public static Setting Count => Number("--count", "N", "How many (100).", (options, count) => options with { Count = count }, least: 1);

    public static Setting Seed => Number("--seed", "N", "Decides all chance (1).", (options, seed) => options with { Seed = seed });

    /// <summary>
    /// Added to the number of each run: 37 here with a count of 1 plays run 37 alone, with the seed
    /// it has in a longer series.
    /// </summary>
    public static Setting From => Number(
        "--from",
        "N",
        "Begins with that one of the seed, to play one of many again (0).",
        (options, number) => options with { From = number },
        least: 0);

    public static Setting Threads => Number(
        "--threads",
        "N",
        "Changes the speed only (1).",
        (options, threads) => options with { Threads = threads },
        least: 1);

    public static Setting LastPage => new("--last-page", "Key cards drop.", options => options with { SeeksLastPage = true });

    public static Setting Json => new("--json", "Prints one object.", options => options with { IsJson = true });

    public static Setting Diary => new("--diary", "Tells each turn on the error stream.", options => options with { WantsDiary = true });

    public static Setting Screen => new(
        "--screen",
        "Plays through the real screens, by taps and drags, and tells where they hang or depart from the rules.",
        options => options with { IsOnScreen = true });

    public static Setting Hand => Word(
        "--hand",
        "calm|hasty|closing",
        "hasty: with double clicks and the back key. closing: the program is also closed and started again at any moment.",
        (options, hand) => options with { Haste = Enum.Parse<Haste>(hand, ignoreCase: true) });

    /// <summary>
    /// The folder is taken as written; whether it exists is not checked here.
    /// </summary>
    public static Setting Pictures => new(
        "--pictures",
        "FOLDER",
        "Keeps the first sight of each scene and window there.",
        (options, folder) => options with { Pictures = folder });

    public static Setting Program => new(
        "--program",
        "FILE",
        "The game's Dusmere.dll; simulate.sh names it.",
        (options, program) => options with { Program = program });

    /// <summary>
    /// One bad piece refuses the whole list: "12,x" gives null, not card 12 alone.
    /// </summary>
    public static Setting Add => new(
        "--add",
        "CARD,CARD...",
        "More cards in the deck.",
        (options, value) => ToNumbers(value) is { } cards ? options with { Added = cards } : null);

    public static Setting Copies => Number(
        "--copies",
        "N",
        "How many of each card that is tried.",
        (options, copies) => options with { Copies = copies },
        least: 1);

    public static Setting Cards => Range("--cards", "Tries only these.", (options, cards) => options with { Cards = cards });

    public static Setting Runes => Range("--runes", "Tries only these.", (options, runes) => options with { Runes = runes });

    /// <summary>
    /// Named does the matching; null or an empty list means that no telling fits, and the value is
    /// refused.
    /// </summary>
    public static Setting Only => new(
        "--only",
        "fresh0,full,last,challenge,flip...",
        "Only the tellings whose names begin so.",
        (options, value) => Telling.Named(value) is { Count: > 0 } tellings ? options with { Tellings = tellings } : null);

    public static Setting Records => new(
        "--records",
        "FILE",
        "Also notes each run there, as a line of JSON.",
        (options, file) => options with { Records = file });

    /// <summary>
    /// Both bounds count as allowed: with 0 and 3, "3" passes and "4" gives null. Without bounds,
    /// each number that fits an int will do.
    /// </summary>
    private static Setting Number(
        string name,
        string values,
        string description,
        Func<Options, int, Options> change,
        int least = int.MinValue,
        int most = int.MaxValue) =>
        new(name, values, description, (options, value) =>
            ToNumber(value) is { } number && number >= least && number <= most ? change(options, number) : null);

    /// <summary>
    /// The same text serves the help and the check, so the two cannot drift apart. The match is
    /// exact: "Full" is refused where "full" is listed.
    /// </summary>
    private static Setting Word(string name, string words, string description, Func<Options, string, Options> change) =>
        new(name, words, description, (options, value) => Array.IndexOf(words.Split('|'), value) >= 0 ? change(options, value) : null);

    /// <summary>
    /// The value must split into exactly two numbers: "5-9" gives (5, 9). "-5-9" has an empty first
    /// piece and is refused, so neither end can be negative.
    /// </summary>
    private static Setting Range(string name, string description, Func<Options, (int First, int Last), Options> change) =>
        new(name, "FIRST-LAST", description, (options, value) =>
            ToNumbers(value, '-') is [var first, var last] ? change(options, (first, last)) : null);

    /// <summary>
    /// Spaces around the number and a leading sign are allowed; text, an empty value or a number
    /// too large for an int gives null. The invariant culture keeps the result the same on each
    /// machine.
    /// </summary>
    private static int? ToNumber(string value) =>
        int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : null;

    // None when a piece is no number.
    private static int[]? ToNumbers(string value, char separator = ',')
    {
        // An empty piece counts as no number, so "4,,7" and "4," both give null.
        int?[] numbers = Array.ConvertAll(value.Split(separator), ToNumber);
        return Array.IndexOf(numbers, null) < 0 ? Array.ConvertAll(numbers, static number => number!.Value) : null;
    }
}
