namespace Dusmere.Game;

[BattleCondition("CardAffixType")]
public sealed class ConditionLogicCardPlayedCardAffixType : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastCardPlayed?.config.AffixType ?? -1;
}
