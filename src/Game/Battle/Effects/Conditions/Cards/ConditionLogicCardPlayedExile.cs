namespace Dusmere.Game;

/// <summary>1 when the last played card leaves the battle, 0 when it doesn't, -1 without one.</summary>
[ConditionAttr("CardPlayedExile")]
public sealed class ConditionLogicCardPlayedExile : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastCardPlayed is not { } card ? -1 : card.IsPlayedAnimExile() ? 1 : 0;
}
