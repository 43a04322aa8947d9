namespace Dusmere.Game;

using System;

/// <summary>Asks whether a text is, or isn't, among what was measured.</summary>
public sealed class IntentionConditionStr(ParameterText values, bool isContained, ConditionLogicBase? logic)
    : IntentionDataConditionBase(values, logic)
{
    private readonly string target = values[1];

    /// <summary>The text must be there; otherwise it must not.</summary>
    public bool IsContained => isContained;

    /// <summary>The value may hold several texts, joined by ";".</summary>
    public bool IsFit(string value)
    {
        foreach (var piece in value.AsSpan().Split(';'))
        {
            if (value.AsSpan(piece).SequenceEqual(target))
            {
                return isContained;
            }
        }

        return !isContained;
    }

    public bool IsFit(BattleData_Intention intention) => intention.HasIntentionType(target) == isContained;
}
