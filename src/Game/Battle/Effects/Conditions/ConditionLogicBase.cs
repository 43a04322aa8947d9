namespace Dusmere.Game;

/// <summary>
/// What a condition word measures. One object serves all conditions with that word, so it keeps nothing. Most words derive
/// <see cref="ConditionVKRBattleBase{T}"/>; those that compare texts derive this class and accept only "##" and "!#".
/// </summary>
public abstract class ConditionLogicBase
{
    public abstract bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams);

    /// <summary>Builds the parsed condition of a comparison; nothing when the parameters don't fit.</summary>
    internal virtual IntentionDataConditionBase? Build(ParameterText values, IntentionContrast contrast) =>
        new IntentionCondition<string>(values, contrast, values[1], this);
}
