namespace Dusmere.Game;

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
    private BattleDataCenter? center;
    private BattleData_Intention? running;
    private BattleData_Role? acting;
    private StrikesFlowManager? flow;

    protected BattleDataCenter dataCenter => center!;

    protected BattleData_Intention intention => running!;

    /// <summary>The role for which the intention runs.</summary>
    protected BattleData_Role role => acting!;

    protected StrikesFlowManager strikesFlowManager => flow!;

    protected bool isPlayer => role.isPlayer;

    protected bool isTargetSelf => intention.isTargetSelf;

    /// <summary>The role at which the intention aims.</summary>
    protected BattleData_Role AimRole => isTargetSelf ? role : role.oppositeRole;

    /// <summary>A card is only being tried out.</summary>
    protected bool IsSimulating => dataCenter.IsSimulating;

    /// <summary>The card that the intention comes from, or none.</summary>
    protected BattleData_Card? CardBelongTo => intention.IsCardIntention ? intention.IntentionFrom!.cardBelongTo : null;

    public void Execute(
        BattleDataFunctionBase data, BattleDataCenter dataCenter, BattleData_Intention intention, BattleData_Role role, StrikesFlowManager strikesFlowManager) =>
        ExecuteBase(Prepare(data, dataCenter, intention, role, strikesFlowManager));

    public void ExcuteTargetOtherCommonds(
        BattleDataFunctionBase data, BattleDataCenter dataCenter, BattleData_Intention intention, BattleData_Role role, StrikesFlowManager strikesFlowManager) =>
        ExecuteTargetOtherCommondsBase(Prepare(data, dataCenter, intention, role, strikesFlowManager));

    /// <summary>Reads the parameters of an entry; nothing when they don't fit, which is logged.</summary>
    internal abstract BattleDataFunctionBase? Parse(ParameterText text, IntentionDefinition intention);

    protected abstract void ExecuteBase(BattleDataFunctionBase data);

    protected abstract void ExecuteTargetOtherCommondsBase(BattleDataFunctionBase data);

    /// <summary>Queues a command under the running intention.</summary>
    protected void Queue(BaseBattleStrikeCommand command) => strikesFlowManager.AddStrikeData(command, intention);

    /// <summary>The acting role for 0, its opposite for any other number.</summary>
    protected BattleData_Role RoleOfSide(int side) => side == 0 ? role : role.oppositeRole;

    // The entry may grow with the layers of the buff that it belongs to; the stored one stays as it is.
    private BattleDataFunctionBase Prepare(
        BattleDataFunctionBase data, BattleDataCenter dataCenter, BattleData_Intention intention, BattleData_Role role, StrikesFlowManager strikesFlowManager)
    {
        center = dataCenter;
        running = intention;
        acting = role;
        flow = strikesFlowManager;
        return intention.IsBuffIntention
            ? data.ForLayer(role.getBuffLayer(intention.IntentionFrom!.buffConfigId), intention.Definition)
            : data;
    }
}
