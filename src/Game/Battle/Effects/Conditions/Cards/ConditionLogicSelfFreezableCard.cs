namespace Dusmere.Game;

/// <summary>Cards in the own hand that can be frozen now.</summary>
[ConditionAttr("SelfFreezableCard")]
public sealed class ConditionLogicSelfFreezableCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.GetFreezableCards().Count;
}
