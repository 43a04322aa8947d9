namespace Dusmere.Game;

/// <summary>The id of the last played card, -1 without one.</summary>
[ConditionAttr("CardPlayedID", "comparison;NewCard?")]
public sealed class ConditionLogicCardPlayID : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastCardPlayed?.config.id ?? -1;
}
