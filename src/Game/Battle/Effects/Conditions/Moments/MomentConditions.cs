namespace Dusmere.Game;

using System.Collections.Generic;

// What is going on in the battle just now.

/// <summary>Never fits with "==1": marks cards that aren't meant to be played.</summary>
[BattleCondition("AlwaysFail")]
public sealed class ConditionLogicNULL : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => 0;
}

/// <summary>1 when a hit of this round is critical.</summary>
[BattleCondition("Crit")]
public sealed class ConditionLogicHasCrit : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        FlowConditions.Has<StrikeCommandHasCrit>(conditionParams.curStrikeCommonds) ? 1 : 0;
}

/// <summary>1 when the monster was stunned in the round before.</summary>
[BattleCondition("IsStunned")]
public sealed class ConditionLogicHadRemovedCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        FlowConditions.Has<StrikeCommandHadRemovedCard>(conditionParams.lastStrikeCommonds) ? 1 : 0;
}

[BattleCondition("IsBossBattle")]
public sealed class ConditionLogicIsBossBattle : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.dataCenter.IsMonsterBoss ? 1 : 0;
}

/// <summary>A type of the intention that is being answered.</summary>
[BattleCondition("IntentionType")]
public sealed class ConditionLogicIntentionType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.currentTimingIntention is { } intention && text.IsFit(intention);
}

/// <summary>A fresh number from 0 to 1: "&lt;0.3" fits three times in ten.</summary>
[BattleCondition("TriggerChance")]
public sealed class ConditionLogicTriggerChance : ConditionVKRBattleBase<float>
{
    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.dataCenter.Random.UnseededFraction();
}

/// <summary>A value named by words. Values: whole number; expression.</summary>
[BattleCondition("Expression")]
public sealed class ConditionLogicExpression : ConditionVKRBattleBase<float>
{
    protected override int ValueCount => 2;

    protected override bool IsWholeTarget => true;

    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        BattleDataGetter.GetFloatWithExpression(data.Values[2], conditionParams.intentionRole);
}

internal static class FlowConditions
{
    public static bool Has<T>(IReadOnlyList<IntentionCommands> groups) where T : BaseBattleStrikeCommand
    {
        foreach (var group in groups)
        {
            if (group.IsHasCmd<T>())
            {
                return true;
            }
        }

        return false;
    }
}
