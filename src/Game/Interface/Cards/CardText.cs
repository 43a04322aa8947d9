namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
using System.Threading;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// Sets the rules of a card for its face: one effect a line, numbers bold, rule words coloured and in one piece. Authors
/// write plain sentences; which words are rule words the language files tell.
/// </summary>
public sealed partial class CardText
{
    public const string Better = "#1E7A2E";
    public const string Worse = "#C42B1C";

    private const string Brown = "#A3540A";

    /// <summary>A clause of so many signs fits a line of the face, and so is never broken. A digit is narrower than a sign.</summary>
    private const float ShortClause = 9.7f;
    private const float DigitWidth = 0.65f;

    private const int FirstCards = 20;

    private static readonly (string Key, string? Color)[] WordLists =
    [
        ("CardWordsPlain", null), ("CardWordsRed", "#B8301F"), ("CardWordsBlue", "#1F62B0"), ("CardWordsPurple", "#7B3FB0"),
        ("CardWordsGreen", "#2B7A38"), ("CardWordsBrown", Brown),
    ];

    private readonly Lock learning = new();
    private Words? known;

    public static CardText Current => GameContext.Current.Get<CardText>();

    /// <summary>
    /// Lets a worker learn the rule words and set a few cards: the first card that is seen would take a frame's whole time.
    /// </summary>
    public void Prepare()
    {
        NewCard[] few = [.. ConfigureManager.Instance.GetAllCard()?.Values.Take(FirstCards) ?? []];
        GameContext.Current.Get<WorkerPool>().Start(() => Array.ForEach(few, card => Rules(card)));
    }

    /// <summary>The rules of a card, with the numbers of its row or with those that it has in a battle.</summary>
    public string Rules(NewCard card, CardSavedValue? values = null)
    {
        var texts = LocalizationManager.Instance;
        string text = texts.GetString(card.GetElementCardAffixLinkKey()) + texts.GetString(card.desc);
        var printed = CardSavedValue.GetCardValueConfig(card) ?? [];
        for (int i = 0; i < printed.Count; i++)
        {
            float value = values?[i + 1] ?? printed[i];
            string number = value.ToString(CultureInfo.InvariantCulture);
            int change = values?.CompareWithConfig(i) ?? 0;
            text = text.Replace($"{{{i + 1}}}", change == 0 ? number : Colored(number, change > 0 ? Better : Worse));
        }

        text = TextForm.Fill(text, [.. card.dynamicDefault.ToParaList('|')]);
        return string.Join('\n', text.Split(['。', '\n'], StringSplitOptions.RemoveEmptyEntries).Select(Effect));
    }

    /// <summary>Marks the numbers and the rule words of any text that stands on paper.</summary>
    public string Emphasize(string text)
    {
        var words = LearnWords();
        return words.Pieces.Replace(text, piece =>
            piece.Groups["word"].Success ? Unbroken(words.Colors[piece.Value] is { } color ? Colored(piece.Value, color) : piece.Value)
            : piece.Groups["number"].Success
                ? Unbroken($"<font={Fonts.Serif}><size=115%>{piece.Groups["number"]}</size></font>{piece.Groups["unit"]}")
            : piece.Value);
    }

    /// <summary>What the rule words of a text mean, a line each; empty when it has none.</summary>
    public string Explain(string text)
    {
        var words = LearnWords();
        var used = words.Pieces.Matches(text).Select(static piece => piece.Value).Distinct().Where(words.Meanings.ContainsKey);
        return string.Join('\n', used.Select(word => Emphasize(words.Meanings[word])));
    }

    /// <summary>In the colour of rule words: there is more to read about it.</summary>
    public static string Marked(string text) => Colored(text, Brown);

    private static string Colored(string text, string color) => $"<color={color}>{text}</color>";

    private static string Unbroken(string text) => $"<nobr>{text}</nobr>";

    // Short clauses stay whole; a long one begins on a line of its own, and leaves no lone sign on its last.
    private string Effect(string sentence) => string.Concat(AfterComma().Split(sentence).Select((clause, place) =>
        Tags().Replace(clause, "").Sum(static sign => char.IsAsciiDigit(sign) ? DigitWidth : 1) <= ShortClause
            ? Unbroken(Emphasize(clause))
            : (place > 0 ? "\n" : "") + LastSigns().Replace(Emphasize(clause), Unbroken("$0"))));

    private Words LearnWords()
    {
        var texts = LocalizationManager.Instance;
        lock (learning)
        {
            return known = known?.Language == texts.Dict ? known : Words.Of(texts);
        }
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tags();

    [GeneratedRegex("(?:[^<>](?:<[^>]*>)*){3}$")]
    private static partial Regex LastSigns();

    [GeneratedRegex("(?<=[，；：])(?!$)")]
    private static partial Regex AfterComma();

    /// <summary>The rule words of a language with their colours and meanings, and what finds them in a text.</summary>
    private sealed record Words(
        Dictionary<string, string> Language, Dictionary<string, string?> Colors, Dictionary<string, string> Meanings, Regex Pieces)
    {
        public static Words Of(LocalizationManager texts)
        {
            var colors = new Dictionary<string, string?>();
            var meanings = new Dictionary<string, string>();
            foreach ((string key, string text) in texts.Dict)
            {
                if (key.StartsWith("word_", StringComparison.Ordinal) && text.IndexOf('：') is > 0 and var end)
                {
                    (colors[text[..end]], meanings[text[..end]]) = (Brown, text);
                }
            }

            foreach ((string key, string? color) in WordLists)
            {
                texts.GetString(key).ToParaList('|').ForEach(word => colors[word] = color);
            }

            // Longer words first: one may begin with another.
            colors.Remove("");
            string words = string.Join('|', colors.Keys.OrderByDescending(word => word.Length).Select(Regex.Escape).DefaultIfEmpty("(?!)"));
            return new(texts.Dict, colors, meanings,
                new Regex($@"<[^>]*>|(?<word>{words})|(?<number>[+\-×]?\d+(\.\d+)?%?)(?<unit>[点點层層张張次个個倍])?"));
        }
    }
}
