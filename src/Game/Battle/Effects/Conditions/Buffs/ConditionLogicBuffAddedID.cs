/*
 * Tests the id of a buff just added against the condition's text. A config switch decides whether
 * that id comes from the running timing or from the lastCreateBuffs array. FindNeeded asks the
 * reverse without a battle: which buff a set of conditions can't do without.
 */
namespace Dusmere.Game;

using System;
using System.Globalization;

/// <summary>The buff that was added just now.</summary>
[ConditionAttr("BuffAddedID", "match;Buff")]
public sealed class ConditionLogicBuffAddedID : ConditionLogicBase
{
    /// <summary>The buff without which such conditions never fit, as they all must; 0 when they name none.</summary>
    public static int FindNeeded(IntentionDataConditionBase[] conditions) => Array.Find(conditions, IsNeed)?.Values.Int(1) ?? 0;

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

        // One matching buff is enough; an empty array fits nothing, whatever the text asks.
        return Array.Exists(
            conditionParams.intentionRole.dataCenter.BuffLogic.lastCreateBuffs,
            buff => text.IsFit(buff.buffID.ToString(CultureInfo.InvariantCulture)));
    }

    /// <summary>
    /// Without IsContained the text doesn't demand its buff, so such a condition must not be taken
    /// as a need.
    /// </summary>
    private static bool IsNeed(IntentionDataConditionBase condition) =>
        condition is IntentionConditionStr { IsContained: true, Logic: ConditionLogicBuffAddedID };
}
