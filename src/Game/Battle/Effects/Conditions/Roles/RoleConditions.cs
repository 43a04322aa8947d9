/*
 * Supplies the figures about the two battle roles that table conditions test: HP, maximum HP,
 * their ratio, the HP gap and gold. Each class ties one key to one GetSource override, which reads
 * the data afresh at every call and stores nothing. The type argument fixes the result: int for
 * raw amounts, float for ratios. Gold comes from two places, the battle's player data and the
 * run's PlayerData, so the two gold keys can differ during a battle.
 */
namespace Dusmere.Game;

// What a role has. "Self" is the role on whose behalf the test runs, "Enemy" its opposite.

[BattleCondition("SelfHpValue")]
public sealed class ConditionLogicSelfHP : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.heroData.hp;
}

[BattleCondition("SelfMaxHp")]
public sealed class ConditionLogicMaxHp : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.heroData.maxhp;
}

/// <summary>HP as a share of the maximum.</summary>
[BattleCondition("SelfHpRange")]
public sealed class ConditionLogicSelfHpRange : ConditionVKRBattleBase<float>
{
    /// <summary>
    /// The cast comes before the division, so 30 of 40 HP gives 0.75; int division would give 0.
    /// The result is a fraction, not a percentage.
    /// </summary>
    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        (float)conditionParams.intentionRole.heroData.hp / conditionParams.intentionRole.heroData.maxhp;
}

[BattleCondition("EnemyHpValue")]
public sealed class ConditionLogicEnemyHP : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.heroData.hp;
}

[BattleCondition("EnemyMaxHp")]
public sealed class ConditionLogicEnemyMaxHp : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.heroData.maxhp;
}

[BattleCondition("EnemyHpRange")]
public sealed class ConditionLogicEnemyHpRange : ConditionVKRBattleBase<float>
{
    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        (float)conditionParams.OppositeRole.heroData.hp / conditionParams.OppositeRole.heroData.maxhp;
}

/// <summary>Own HP minus the enemy's.</summary>
[BattleCondition("SelfHpThanEnemy")]
public sealed class ConditionLogicSelfHpThanEnemy : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// Negative while the acting role is behind: 10 HP against 25 gives -15.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.heroData.hp - conditionParams.OppositeRole.heroData.hp;
}

/// <summary>The player's gold in this battle, whoever asks.</summary>
[BattleCondition("PlayerGoldValue")]
public sealed class ConditionLogicPlayerGoldValue : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// Goes through the data center because the acting role's own heroData would be the monster's
    /// when a monster asks.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.dataCenter.BattleDataPlayer.heroData.coin;
}

/// <summary>The gold of the run, as it was before the battle; a monster always has enough.</summary>
[BattleCondition("SelfGoldValue")]
public sealed class ConditionLogicSelfGoldValue : ConditionVKRBattleBase<int>
{
    private const int MonsterGold = 999;

    /// <summary>
    /// The fallback 0 covers only a player without hero data; a monster never reaches PlayerData.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.isPlayer ? PlayerData.Instance.heroData?.coin ?? 0 : MonsterGold;
}
