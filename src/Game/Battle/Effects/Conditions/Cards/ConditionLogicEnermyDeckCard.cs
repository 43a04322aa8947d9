namespace Dusmere.Game;

[BattleCondition("EnemyDeckCard")]
public sealed class ConditionLogicEnermyDeckCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.DeckNum;
}
