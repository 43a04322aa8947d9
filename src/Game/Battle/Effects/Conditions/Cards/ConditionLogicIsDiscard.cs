namespace Dusmere.Game;

/// <summary>1 when a card was discarded just now.</summary>
[ConditionAttr("IsDiscard")]
public sealed class ConditionLogicIsDiscard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastDiscardCard is null ? 0 : 1;
}
