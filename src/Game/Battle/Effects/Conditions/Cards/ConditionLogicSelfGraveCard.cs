namespace Dusmere.Game;

/// <summary>Cards in the own grave. During a preview the card that is tried out counts as lying there already.</summary>
[BattleCondition("SelfGraveCard")]
public sealed class ConditionLogicSelfGraveCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.GraveNum + (conditionParams.intentionRole.dataCenter.IsPreviewingFace ? 1 : 0);
}
