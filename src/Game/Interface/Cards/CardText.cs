namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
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

    private static readonly (string Key, string? Color)[] WordLists =
    [
        ("CardWordsPlain", null), ("CardWordsRed", "#B8301F"), ("CardWordsBlue", "#1F62B0"), ("CardWordsPurple", "#7B3FB0"),
        ("CardWordsGreen", "#2B7A38"), ("CardWordsBrown", Brown),
    ];

    private readonly Dictionary<string, string?> colors = [];
    private readonly Dictionary<string, string> meanings = [];
    private Dictionary<string, string>? language;
    private Regex pieces = Tags();

    public static CardText Current => GameContext.Current.Get<CardText>();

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
        LearnWords();
        return pieces.Replace(text, piece =>
            piece.Groups["word"].Success ? Unbroken(colors[piece.Value] is { } color ? Colored(piece.Value, color) : piece.Value)
            : piece.Groups["number"].Success ? Unbroken($"<font={Fonts.Serif}><size=115%>{piece.Groups["number"]}</size></font>{piece.Groups["unit"]}")
            : piece.Value);
    }

    /// <summary>What the rule words of a text mean, a line each; empty when it has none.</summary>
    public string Explain(string text)
    {
        LearnWords();
        return string.Join('\n', pieces.Matches(text).Select(static piece => piece.Value).Distinct().Where(meanings.ContainsKey).Select(word => Emphasize(meanings[word])));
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

    private void LearnWords()
    {
        var texts = LocalizationManager.Instance;
        if (language == texts.Dict)
        {
            return;
        }

        language = texts.Dict;
        colors.Clear();
        meanings.Clear();
        foreach ((string key, string text) in language)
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
        pieces = new Regex($@"<[^>]*>|(?<word>{words})|(?<number>[+\-×]?\d+(\.\d+)?%?)(?<unit>[点點层層张張次个個倍])?");
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tags();

    [GeneratedRegex("(?:[^<>](?:<[^>]*>)*){3}$")]
    private static partial Regex LastSigns();

    [GeneratedRegex("(?<=[，；：])(?!$)")]
    private static partial Regex AfterComma();
}
