namespace Dusmere.Game;

/// <summary>The gold of the run, as it was before the battle; a monster always has enough.</summary>
[ConditionAttr("SelfGoldValue")]
public sealed class ConditionLogicSelfGoldValue : ConditionVKRBattleBase<int>
{
    private const int MonsterGold = 999;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.isPlayer ? PlayerData.Instance.heroData?.coin ?? 0 : MonsterGold;
}
