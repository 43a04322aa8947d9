namespace Dusmere.Game;

using System;
using System.Globalization;

/// <summary>The buff that was added just now.</summary>
[ConditionAttr("BuffAddedID", "match;Buff")]
public sealed class ConditionLogicBuffAddedID : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        if (data is not IntentionConditionStr text)
        {
            return false;
        }

        if (BattleConfig.Instance.isConditionBuffAddedIdUseNew)
        {
            return conditionParams.timing is TimingAfterBuffAdded added && text.IsFit(added.buffId.ToString(CultureInfo.InvariantCulture));
        }

        return Array.Exists(
            conditionParams.intentionRole.dataCenter.BuffLogic.lastCreateBuffs, buff => text.IsFit(buff.buffID.ToString(CultureInfo.InvariantCulture)));
    }
}
