namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>
/// The battle's unit of effect. Whatever acts (a card, a buff, a skill, paying a cost) acts through an intention: a row
/// of the table bound to the role that acts and to where it comes from.
/// </summary>
public sealed partial class BattleData_Intention : IComparable<BattleData_Intention>
{
    // Only while an effect has changed the types of this intention; they return to the row's after its group.
    private List<string>? changedTypes;

    private BattleData_Intention(IntentionDefinition definition, IntentionFrom? from, BattleData_Role role)
    {
        Definition = definition;
        IntentionFrom = from;
        dataCenter = role.dataCenter;
        roleId = role.id;
        isTargetSelf = definition.IsTargetSelf;
        if (dataCenter.RoundOrNull is { } round)
        {
            nRound = round.RoundNum;
            nCard = round.nCard;
        }
    }

    public ulong id { get; private init; }

    public BattleDataCenter dataCenter { get; }

    public IntentionDefinition Definition { get; }

    /// <summary>None for the intentions with which the view shows a death or a rebirth.</summary>
    public IntentionFrom? IntentionFrom { get; }

    public ulong roleId { get; set; }

    public bool isTargetSelf { get; set; }

    /// <summary>The round in which it was made; -1 before the first.</summary>
    public int nRound { get; } = -1;

    public int nCard { get; } = -1;

    /// <summary>Waits at the head of the main queue; its conditions were tested already.</summary>
    public bool isInsertedByBuff { get; set; }

    /// <summary>A card's own cost or finish: nothing for the view to act out.</summary>
    public bool IsInternalIntentionMaskAnim { get; set; }

    public string keyName => Definition.Name;

    public Intention getConfig => Definition.Row;

    public int Priority => Definition.Priority;

    public BattleData_Role actionRole => dataCenter.getRole(roleId);

    public bool IsActionPlayer => actionRole.isPlayer;

    public string RoleName => actionRole.Name();

    public string FullName => IntentionFrom switch
    {
        { source: EIntentionFrom.FromBuff, buffBelongTo: { } buff } => $"{buff}:{keyName}",
        { source: EIntentionFrom.FromCard, cardBelongTo: { } card } => $"{card}:{keyName}",
        _ => $"Skill:{keyName}",
    };

    public IntentionDataConditionBase[] conditions => Definition.Conditions;

    public BattleDataFunctionBase[] FunctionsParsing => Definition.Functions;

    public IReadOnlyList<string> TypeList => changedTypes ?? Definition.Row.intentionType;

    public bool IsIntentionTypeCanCrit => changedTypes is null ? Definition.CanCrit : !changedTypes.Contains(ConstIntention.NO_CRIT);

    public bool IsBuffIntention => IntentionFrom?.source == EIntentionFrom.FromBuff;

    public bool IsCardIntention => IntentionFrom?.source == EIntentionFrom.FromCard;

    public bool IsFinishIntention => Definition.IsFinish;

    public bool IsDeathIntention => keyName == SyntheticIntention.DeathName;

    public bool IsRebirthIntention => keyName == SyntheticIntention.RebirthName;

    public bool IsNotBuffOrBuffHasRaiseType => !IsBuffIntention || Definition.IsBuffRaise;

    /// <summary>Becomes a main step of its own instead of joining the running loop.</summary>
    public bool IsInsertNewLoop => IsBuffIntention && Definition is { IsBuffRaise: true, IsStartNewProccess: true };

    /// <summary>The actor's animations, one after the other.</summary>
    public IReadOnlyList<string> attackActions => ReStructSelfAnimation(getConfig.selfAnimation);

    public bool IsHasAction => attackActions.Count > 0;

    /// <summary>Makes an intention; one that comes from a buff listens for its timing from now on.</summary>
    public static BattleData_Intention CreateIntention(IntentionDefinition definition, IntentionFrom? from, BattleData_Role role)
    {
        var dataCenter = role.dataCenter;
        var intention = new BattleData_Intention(definition, from, role) { id = dataCenter.Ids.NewID() };
        intention.RegisterTiming();
        dataCenter.allIntentions.Add(intention.id, intention);
        return intention;
    }

    /// <summary>One that is only shown: the battle knows nothing of it.</summary>
    public static BattleData_Intention CreateForView(IntentionDefinition definition, BattleData_Role role) => new(definition, null, role);

    /// <summary>The same intention acting for another role, once: it waits for no moment.</summary>
    internal static BattleData_Intention CreateRebound(BattleData_Intention source, BattleData_Role role)
    {
        var intention = new BattleData_Intention(source.Definition, source.IntentionFrom, role) { id = role.dataCenter.Ids.NewID() };
        role.dataCenter.allIntentions.Add(intention.id, intention);
        return intention;
    }

    public static BattleData_Intention? CreateIntention(string keyName, IntentionFrom? from, BattleData_Role role) =>
        role.dataCenter.Tables.Intention(keyName) is { } definition ? CreateIntention(definition, from, role) : null;

    /// <summary>An intention with a function of its own, such as "AddBuff;7;2". It has no id and isn't found by one.</summary>
    public static BattleData_Intention CreateCustomIntentionData(
        IntentionFrom? from, BattleData_Role role, string firstName, string func, int priority, string timing, string target)
    {
        var row = SyntheticIntention.CreateCustomIntention(firstName, func, priority, timing, target);
        var intention = new BattleData_Intention(new IntentionDefinition(row), from, role);
        intention.RegisterTiming();
        return intention;
    }

    public static IReadOnlyList<string> ReStructSelfAnimation(string? text) => text.IsHasContent() ? text.Split('\\') : [];

    public bool HasIntentionType(string word)
    {
        foreach (string type in TypeList)
        {
            if (type == word)
            {
                return true;
            }
        }

        return false;
    }

    public void ClearIntentionType(IReadOnlyList<string> words)
    {
        var types = changedTypes ??= [.. Definition.Row.intentionType];
        foreach (string word in words)
        {
            types.Remove(word);
        }
    }

    public void ResetIntentionType() => changedTypes = null;

    public string GetTypeListStr() => string.Concat(TypeList.Select(type => type + ";"));

    public bool TryGetBuffBelongTo([NotNullWhen(true)] out BattleData_Buff? buff)
    {
        buff = IsBuffIntention ? IntentionFrom!.buffBelongTo : null;
        return buff is not null;
    }

    /// <summary>The first of its conditions that doesn't fit, or none.</summary>
    public IntentionDataConditionBase? FindUnfitCondition(ConditionParams context) =>
        RowConditions.FindUnfit(getConfig.proro_key_1, conditions, context);

    /// <summary>Whether a moment of the battle fires this intention.</summary>
    public bool IsFiredBy(TimingVKRBase timing)
    {
        // No intention answers a moment that it brought about itself while the engine is still dealing with it.
        if (timing.IntentionBelongTo == this && dataCenter.Logic.IsIntentionInLoop)
        {
            return false;
        }

        return Definition.TimingActionRole switch
        {
            ETimingActionRole.All => true,
            ETimingActionRole.Self => timing.role?.id == roleId,
            _ => timing.role?.id != roleId,
        };
    }

    public void UnRegisterTiming() => dataCenter.Timings.Remove(this);

    /// <summary>Sorts higher priorities first.</summary>
    public int CompareTo(BattleData_Intention? other) => other is null ? 1 : other.Priority.CompareTo(Priority);

    public override string ToString() => keyName;

    // Counters and immunities are looked up when something comes in, they wait for no moment.
    private void RegisterTiming()
    {
        if (IsBuffIntention && Definition is { Timing: not ETiming.NULL, Answers: EAnswer.None or EAnswer.Rebound })
        {
            dataCenter.Timings.Add(this);
            LogBattle.LogRegistTiming(IntentionFrom!, this);
        }
    }
}
