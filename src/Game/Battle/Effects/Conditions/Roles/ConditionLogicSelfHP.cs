namespace Dusmere.Game;

/// <summary>The HP of the role on whose behalf the test runs.</summary>
[ConditionAttr("SelfHpValue")]
public sealed class ConditionLogicSelfHP : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.heroData.hp;
}
