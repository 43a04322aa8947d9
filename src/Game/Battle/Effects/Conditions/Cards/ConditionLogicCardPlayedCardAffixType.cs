namespace Dusmere.Game;

/// <summary>The affix of the last played card, -1 without one.</summary>
[ConditionAttr("CardAffixType")]
public sealed class ConditionLogicCardPlayedCardAffixType : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastCardPlayed?.config.AffixType ?? -1;
}
