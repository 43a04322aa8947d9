/*
 * Hands the testing role's maxhp to the base class, so damage to hp alone doesn't change the
 * result.
 */
namespace Dusmere.Game;

/// <summary>The own maximum HP.</summary>
[ConditionAttr("SelfMaxHp")]
public sealed class ConditionLogicMaxHp : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.heroData.maxhp;
}
