namespace Dusmere.Game;

/// <summary>Cards in the own grave. A card lies there already when its effects are tested, in a preview as in a play.</summary>
[ConditionAttr("SelfGraveCard")]
public sealed class ConditionLogicSelfGraveCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.GraveNum;
}
