/*
 * Holds the operator and target of one parsed condition; the logic behind its key measures a value
 * and passes it to IsFit.
 */
namespace Dusmere.Game;

using System;

/// <summary>Compares what was measured with a value of the same kind.</summary>
public sealed class IntentionCondition<T>(ParameterText values, IntentionContrast contrast, T target, ConditionLogicBase? logic)
    : IntentionDataConditionBase(values, logic)
    where T : IComparable<T>
{
    public bool IsFit(T value)
    {
        // The measured value stands on the left: 3 against a target of 10 gives a negative order,
        // so "<", "<=" and "!=" fit.
        int order = value.CompareTo(target);
        return contrast switch
        {
            IntentionContrast.Smaller => order < 0,
            IntentionContrast.SmallerOrEqual => order <= 0,
            IntentionContrast.Equal => order == 0,
            IntentionContrast.GreaterOrEqual => order >= 0,
            IntentionContrast.Greater => order > 0,
            IntentionContrast.Notequal => order != 0,
            _ => false,
        };
    }
}
