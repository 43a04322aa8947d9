namespace Dusmere.Game;

using System.Linq;

/// <summary>1 when the monster was stunned in the round before.</summary>
[ConditionAttr("IsStunned")]
public sealed class ConditionLogicHadRemovedCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastStrikeCommonds.Any(group => group.IsHasCmd<StrikeCommandHadRemovedCard>()) ? 1 : 0;
}
