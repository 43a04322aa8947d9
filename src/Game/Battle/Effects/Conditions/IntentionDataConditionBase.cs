namespace Dusmere.Game;

using System.Collections.Generic;
using System.Text.RegularExpressions;
using Dusmere.ProtoConfig;

/// <summary>
/// A condition as a table cell writes it: a key, an operator and values joined by ";", such as "SelfHpValue&gt;=10". What
/// the key measures stands on the left of the operator.
/// </summary>
public abstract partial class IntentionDataConditionBase(ParameterText values, ConditionLogicBase? logic)
{
    private static readonly Dictionary<string, IntentionContrast> Contrasts = new()
    {
        ["<"] = IntentionContrast.Smaller,
        ["<="] = IntentionContrast.SmallerOrEqual,
        ["=="] = IntentionContrast.Equal,
        [">="] = IntentionContrast.GreaterOrEqual,
        [">"] = IntentionContrast.Greater,
        ["!="] = IntentionContrast.Notequal,
        ["##"] = IntentionContrast.StrContain,
        ["!#"] = IntentionContrast.StrNotContain,
    };

    public string Key => Values.Key;

    /// <summary>The values after the operator, counted from 1.</summary>
    public ParameterText Values { get; } = values;

    internal ConditionLogicBase? Logic { get; } = logic;

    public static IntentionDataConditionBase? ParseCondition(string text) => ParseCondition(ParseIntentionCondition(text));

    /// <summary>Cuts a condition text into key, operator and values.</summary>
    public static IntentionCondition ParseIntentionCondition(string text)
    {
        var condition = new IntentionCondition();
        foreach (Match match in Pieces().Matches(text.Trim()))
        {
            condition.conditionParams.AddRange(match.Value.Split(';'));
        }

        return condition;
    }

    /// <summary>Builds the condition of a key, an operator and at least one value; nothing when they don't fit together.</summary>
    public static IntentionDataConditionBase? ParseCondition(IntentionCondition record)
    {
        var tokens = record.conditionParams;
        if (tokens.Count < 3)
        {
            return null;
        }

        if (!Contrasts.TryGetValue(tokens[1], out var contrast))
        {
            Debug.LogErrorFormat("[intention] ({0}) contract is error ", string.Join(';', tokens));
            return null;
        }

        var values = new ParameterText([tokens[0], .. tokens[2..]]);
        var logic = ConditionLogicManager.Instance.Find(values.Key);
        if (contrast is IntentionContrast.StrContain or IntentionContrast.StrNotContain)
        {
            return new IntentionConditionStr(values, contrast == IntentionContrast.StrContain, logic);
        }

        return logic is null ? new IntentionCondition<string>(values, contrast, values[1], null) : logic.Build(values, contrast);
    }

    public override string ToString() => Values.Text;

    [GeneratedRegex(@"^\w+|(>=|==|<=|!=|<|>|##|!#)|([-+]?[0-9]*\.?[0-9]+|\S+)$")]
    private static partial Regex Pieces();
}
