namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>All condition words, and the test of conditions.</summary>
public sealed class ConditionLogicManager : Singleton<ConditionLogicManager>
{
    private readonly Dictionary<string, ConditionLogicBase> conditions = [];

    public ConditionLogicManager() => RuleTable.Fill(conditions);

    public IReadOnlyCollection<string> Keys => conditions.Keys;

    public ConditionLogicBase? Find(string key) => conditions.GetValueOrDefault(key);

    public static bool IsFit(IntentionDataConditionBase condition, ConditionParams conditionParams)
    {
        if (condition.Logic is { } logic)
        {
            return logic.IsFit(condition, conditionParams);
        }

        Debug.LogErrorFormat("condition [{0}] not implement!", condition.Key);
        return false;
    }

    /// <summary>
    /// Gives the condition that makes the list fail, or nothing when the list fits. All must fit; with the flag, at least
    /// one. An empty list always fits.
    /// </summary>
    public static IntentionDataConditionBase? IsFit(
        IReadOnlyList<IntentionDataConditionBase> conditions, ConditionParams conditionParams, bool isLogicNot)
    {
        IntentionDataConditionBase? failed = null;
        for (int i = 0; i < conditions.Count; i++)
        {
            var condition = conditions[i];
            bool isFit = IsFit(condition, conditionParams);
            if (isLogicNot && isFit)
            {
                return null;
            }

            if (!isFit)
            {
                failed ??= condition;
                if (!isLogicNot)
                {
                    return failed;
                }
            }
        }

        return failed;
    }
}
