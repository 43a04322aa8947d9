namespace Dusmere.Game;

using System.Linq;

/// <summary>1 when a hit of this round is critical.</summary>
[ConditionAttr("Crit")]
public sealed class ConditionLogicHasCrit : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.curStrikeCommonds.Any(group => group.IsHasCmd<StrikeCommandHasCrit>()) ? 1 : 0;
}
