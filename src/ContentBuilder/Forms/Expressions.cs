/*
 * Checks an expression against the types of the battle's data and puts the ids of buffs in the
 * place of their names. Read cuts the text at its operators and gives each operand to ReadOperand,
 * which accepts a number, reads a role with its buff, or lets Walk follow a path from
 * BattleDataCenter. Nothing is calculated: the result is the text and its faults.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Game;

/// <summary>
/// The form of a battle's expressions, "Self_HandNum*3+Enemy.buff_poison". The battle itself counts what it doesn't know as 0.
/// </summary>
internal sealed partial class Expressions(Form buff)
{
    public Reading Read(string text, TableRow row)
    {
        if (text.AsSpan().IndexOfAny("()[]{}/ ") is >= 0 and var place)
        {
            return new(text, $"\"{text}\" holds \"{text[place]}\": an expression has only + - *, no brackets or blanks, "
                + "and is worked out from left to right");
        }

        // Operands and operators take turns; only a leading minus has nothing before it.
        return Reading.Join("", Operator().Split(text).Select((piece, i) =>
            i % 2 == 1 || (i == 0 && text.StartsWith('-')) ? new(piece) : ReadOperand(piece, row)));
    }

    public Reading ReadOperand(string text, TableRow row)
    {
        if (float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out _))
        {
            return new(text);
        }

        if (Layers().Match(text) is { Success: true } layers)
        {
            var (role, id) = (
                Walk(layers.Groups["role"].Value, type => type == typeof(BattleData_Role), "role"),
                buff(layers.Groups["buff"].Value, row));
            // If poison has the id 12, "Enemy.poison" becomes "Enemy_12_", a spelling that Layers
            // matches too.
            return new($"{role.Text}_{id.Text}_", role.Faults.Concat(id.Faults));
        }

        return Walk(text, type => type.IsPrimitive, "number");
    }

    private static Reading Walk(string path, Func<Type, bool> isGoal, string goal)
    {
        var at = typeof(BattleDataCenter);
        foreach (string word in path.Split('_', StringSplitOptions.RemoveEmptyEntries))
        {
            var words = BattleDataGetter.WordsOf(at).ToDictionary();
            if (!words.TryGetValue(word, out at))
            {
                return new(path, $"\"{path}\": there is no word \"{word}\"" + Spelling.Choices(word, words.Keys, mostListed: 20));
            }
        }

        // A path whose words all exist can still stop too early, at an object instead of a number
        // or role.
        return isGoal(at) ? new(path) : new(path, $"\"{path}\" is no {goal}");
    }

    /// <summary>
    /// The group makes Split return the operators too, so operands stand at even places and
    /// operators at odd ones: "-3*2" gives "", "-", "3", "*", "2".
    /// </summary>
    [GeneratedRegex(@"([-+*])")]
    private static partial Regex Operator();

    [GeneratedRegex(@"^(?<role>\w+)(\.(?<buff>\w+)|_(?<buff>\d+)_)$")]
    private static partial Regex Layers();
}
