namespace Dusmere.Game;

using System;

/// <summary>Asks whether a text is, or isn't, among what was measured.</summary>
public sealed class IntentionConditionStr(ParameterText values, bool isContained, ConditionLogicBase? logic) : IntentionDataConditionBase(values, logic)
{
    private readonly string target = values[1];

    /// <summary>The value may hold several texts, joined by ";".</summary>
    public bool IsFit(string value) => Array.IndexOf(value.Split(';'), target) >= 0 == isContained;

    public bool IsFit(BattleData_Intention intention) => intention.HasIntentionType(target) == isContained;
}
