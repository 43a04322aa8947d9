namespace Dusmere.Game;

using System;
using System.Reflection;

/// <summary>
/// An effect function: what a word of the tables does. It reads the battle and queues commands; it never changes the
/// battle itself. One object serves all intentions, so nothing may be kept in it from one call to the next.
/// </summary>
/// <remarks>
/// All functions of a round run their first pass, highest priority first, then all run their second: there a function can
/// read and change what the others queued.
/// </remarks>
public abstract class FunctionBase
{
    // Set only during a call: every function would otherwise keep the last battle alive in which it ran.
    private TempIntentionParams running;

    protected abstract Signature Signature { get; }

    /// <summary>The form of the parameters, as the function's attribute states it.</summary>
    protected string Form => field ??= GetType().GetCustomAttribute<BattleFunctionAttribute>()?.Form ?? "";

    protected BattleDataCenter dataCenter => role.dataCenter;

    protected BattleData_Intention intention => running.Intention;

    /// <summary>The role for which the intention runs.</summary>
    protected BattleData_Role role => running.BattleDataRole;

    protected StrikesFlowManager strikesFlowManager => dataCenter.Logic.strikesFlowMgr;

    protected bool isPlayer => role.isPlayer;

    protected bool isTargetSelf => intention.isTargetSelf;

    /// <summary>The role at which the intention aims.</summary>
    protected BattleData_Role AimRole => isTargetSelf ? role : role.oppositeRole;

    /// <summary>A card is only being tried out.</summary>
    protected bool IsSimulating => dataCenter.IsSimulating;

    /// <summary>The card that the intention comes from, or none.</summary>
    protected BattleData_Card? CardBelongTo => intention.IsCardIntention ? intention.IntentionFrom!.cardBelongTo : null;

    public void Execute(BattleDataFunctionBase data, TempIntentionParams entry)
    {
        ExecuteBase(Prepare(data, entry));
        running = default;
    }

    public void ExcuteTargetOtherCommonds(BattleDataFunctionBase data, TempIntentionParams entry)
    {
        ExecuteTargetOtherCommondsBase(Prepare(data, entry));
        running = default;
    }

    /// <summary>Reads the parameters of an entry; nothing when they don't fit, which is reported.</summary>
    internal virtual BattleDataFunctionBase? Parse(ParameterText text, Action<string> report) =>
        Signature.Accepts(text, report) && Accepts(text, report) ? Bind(text) : null;

    /// <summary>The entry of parameters that are known to fit.</summary>
    internal abstract BattleDataFunctionBase Bind(ParameterText text);

    /// <summary>Whether parameters that fit the signature also fit each other.</summary>
    protected virtual bool Accepts(ParameterText value, Action<string> report) => true;

    protected abstract void ExecuteBase(BattleDataFunctionBase data);

    protected abstract void ExecuteTargetOtherCommondsBase(BattleDataFunctionBase data);

    /// <summary>Queues a command under the running intention.</summary>
    protected void Queue(BaseBattleStrikeCommand command) => strikesFlowManager.AddStrikeData(command, intention);

    /// <summary>Queues a change of the target's buff.</summary>
    protected void QueueBuff(int buffId, int layers) =>
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, layers, role, intention));

    /// <summary>Queues a hit on the target. The roll is made now; the engine turns it into damage once the others had their say.</summary>
    protected void QueueHit(int damage, DamageType type = DamageType.PhysicalDamage) =>
        Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, type, damage, CritUtils.ExcuteCritData(role, intention, strikesFlowManager)));

    /// <summary>The acting role for 0, its opposite for any other number.</summary>
    protected BattleData_Role RoleOfSide(int side) => side == 0 ? role : role.oppositeRole;

    // The entry may grow with the layers of the buff that it belongs to; the stored one stays as it is.
    private BattleDataFunctionBase Prepare(BattleDataFunctionBase data, TempIntentionParams entry)
    {
        running = entry;
        return intention.IsBuffIntention ? data.BuffLayerEffect(role.getBuffLayer(intention.IntentionFrom!.buffConfigId)) : data;
    }
}
