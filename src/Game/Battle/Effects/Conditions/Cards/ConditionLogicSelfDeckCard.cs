namespace Dusmere.Game;

[BattleCondition("SelfDeckCard")]
public sealed class ConditionLogicSelfDeckCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.DeckNum;
}
