namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>Whose timing fires a buff's intention.</summary>
public enum ETimingActionRole
{
    Self,
    All,

    /// <summary>The opposite role, or a moment that belongs to no role.</summary>
    Other,
}

/// <summary>How a buff's intention answers what comes in.</summary>
[Flags]
public enum EAnswer
{
    None = 0,
    Counter = 1,
    Immune = 2,
    Rebound = 4,
}

/// <summary>An intention row with its cells read: shared by all intentions of that row, never changed.</summary>
public sealed class IntentionDefinition
{
    private IntentionDataConditionBase[]? conditions;
    private BattleDataFunctionBase[]? functions;
    private int? awaitedBuff;

    public IntentionDefinition(Intention row)
    {
        Row = row;
        Name = row.name ?? "";
        Priority = row.priority;
        IsTargetSelf = row.target == ConstDefaultTableDataValue.INTENTION_TARGET_SELF;
        Timing = TimingManager.GetTimingEvent(row.timing);
        if (Timing == ETiming.NULL && row.timing.IsHasContent())
        {
            Debug.LogErrorFormat("Intention:{0} timing:{1} format error", row.proro_key_1, row.timing);
        }

        TimingActionRole = row.timingActionRole switch
        {
            ConstDefaultTableDataValue.INTENTION_TARGET_SELF => ETimingActionRole.Self,
            ConstDefaultTableDataValue.INTENTION_TARGET_ALL => ETimingActionRole.All,
            _ => ETimingActionRole.Other,
        };
        IsFinish = Name == SyntheticIntention.FinishName;
        IsBuffRaise = Has(ConstIntention.BUFF_RAISE_INTENTION_TYPE);
        Answers = (Has(ConstIntention.COUNTER_INTENTION_TYPE) ? EAnswer.Counter : 0)
            | (Has(ConstIntention.IMMUNE_INTENTION_TYPE) ? EAnswer.Immune : 0)
            | (Has(ConstIntention.REBOUND_INTENTION_TYPE) ? EAnswer.Rebound : 0);
        CanCrit = !Has(ConstIntention.NO_CRIT);
        IsStartNewProccess = row.isStartNewProccess == 1;
        IsNoSimulate = row.noSimulate == 1;
    }

    public Intention Row { get; }

    public string Name { get; }

    /// <summary>Higher comes first.</summary>
    public int Priority { get; }

    public bool IsTargetSelf { get; }

    public ETiming Timing { get; }

    public ETimingActionRole TimingActionRole { get; }

    public bool IsFinish { get; }

    public bool IsBuffRaise { get; }

    public EAnswer Answers { get; }

    public bool CanCrit { get; }

    public bool IsStartNewProccess { get; }

    public bool IsNoSimulate { get; }

    /// <summary>The conditions that could be read; the others were logged.</summary>
    public IntentionDataConditionBase[] Conditions => conditions ??= ReadConditions();

    /// <summary>Of all buffs that are added, only this one can make it act; 0: any may.</summary>
    public int AwaitedBuff => awaitedBuff ??= ConditionLogicBuffAddedID.FindNeeded(Conditions);

    /// <summary>The one effect function, or none when it couldn't be read.</summary>
    public BattleDataFunctionBase[] Functions => functions ??= ReadFunctions();

    private bool Has(string type) => Row.intentionType.Contains(type);

    private IntentionDataConditionBase[] ReadConditions()
    {
        var found = new List<IntentionDataConditionBase>();
        foreach (var text in Row.conditions)
        {
            if (IntentionDataConditionBase.ParseCondition(text) is { } condition)
            {
                found.Add(condition);
            }
        }

        if (found.Count < Row.conditions.Count)
        {
            Debug.LogErrorFormat("Intention:{0} conditions:{1} format error", Row.proro_key_1, Row.ConditionsStr());
        }

        RowConditions.ReportFaults(Row.proro_key_1, found);
        return [.. found];
    }

    private BattleDataFunctionBase[] ReadFunctions()
    {
        if (Row.functions.Count == 0 || Row.functions[0] == ConstDefaultTableDataValue.TYPE_NULL)
        {
            return [];
        }

        try
        {
            if (BattleDataFunctionBase.ParseFunction(Row.functions, this) is { } function)
            {
                return [function];
            }
        }
        catch (FormatException failure)
        {
            Debug.LogError(failure.Message);
        }

        Debug.LogErrorFormat("Intention:{0} function:{1} format error", Row.proro_key_1, string.Join('_', Row.functions));
        return [];
    }
}
