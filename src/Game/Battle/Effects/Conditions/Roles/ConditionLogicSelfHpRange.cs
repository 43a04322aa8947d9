namespace Dusmere.Game;

/// <summary>HP as a share of the maximum.</summary>
[ConditionAttr("SelfHpRange", "comparison;share")]
public sealed class ConditionLogicSelfHpRange : ConditionVKRBattleBase<float>
{
    /// <summary>
    /// The cast makes this a float division: 30 of 120 gives 0.25, where whole numbers would give
    /// 0.
    /// </summary>
    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        (float)conditionParams.intentionRole.heroData.hp / conditionParams.intentionRole.heroData.maxhp;
}
