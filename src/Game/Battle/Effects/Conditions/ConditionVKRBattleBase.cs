namespace Dusmere.Game;

using System;

/// <summary>A condition word that measures a number, int or float.</summary>
public abstract class ConditionVKRBattleBase<T> : ConditionLogicBase where T : struct, IComparable<T>
{
    /// <summary>How many values must follow the operator; 0: any number.</summary>
    protected virtual int ValueCount => 0;

    /// <summary>Which value is compared with, counted from 1; all others are parameters.</summary>
    protected virtual int TargetPlace => 1;

    /// <summary>The value compared with is written as a whole number, though a fraction is measured.</summary>
    protected virtual bool IsWholeTarget => false;

    protected virtual bool IsWellFormed(ParameterText values) => ValueCount == 0 || values.Count == ValueCount;

    /// <summary>What the log says of values that are not well formed.</summary>
    protected virtual string Complaint(ParameterText values) => "parse condition error : " + values.Key;

    /// <summary>The number measured. The values after the operator are <c>data.Values</c>, counted from 1.</summary>
    protected abstract T GetSource(IntentionDataConditionBase data, ConditionParams conditionParams);

    public sealed override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        if (data is IntentionCondition<T> condition)
        {
            var source = GetSource(data, conditionParams);
            bool isFit = condition.IsFit(source);
            if (conditionParams.intentionRole.dataCenter.IsTraced)
            {
                LogBattle.LogConditionSource($"{(isFit ? "pass" : "fail")} {data.Key}  {source}");
            }

            return isFit;
        }

        Debug.LogErrorFormat("condition[{0}] para is  error!  [{1}] need!", data.GetType().Name, typeof(T).Name);
        return false;
    }

    internal sealed override IntentionDataConditionBase? Build(ParameterText values, IntentionContrast contrast)
    {
        if (!IsWellFormed(values))
        {
            Debug.LogError(Complaint(values));
            return null;
        }

        string target = values[TargetPlace];
        return typeof(T) == typeof(float)
            ? new IntentionCondition<float>(values, contrast, IsWholeTarget ? target.ToInt() : target.ToFloat(), this)
            : new IntentionCondition<int>(values, contrast, target.ToInt(), this);
    }
}
