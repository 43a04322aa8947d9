namespace Dusmere.Game;

/// <summary>A fresh number from 0 to 1: "&lt;0.3" fits three times in ten.</summary>
[ConditionAttr("TriggerChance", "comparison;share")]
public sealed class ConditionLogicTriggerChance : ConditionVKRBattleBase<float>
{
    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.dataCenter.Random.UnseededFraction();
}
