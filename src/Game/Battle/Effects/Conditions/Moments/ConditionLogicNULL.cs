namespace Dusmere.Game;

/// <summary>Never fits with "==1": marks cards that aren't meant to be played.</summary>
[ConditionAttr("AlwaysFail")]
public sealed class ConditionLogicNULL : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => 0;
}
