namespace Dusmere.Game;

using System;

/// <summary>
/// The smallest change of a battle. Effect functions queue commands; the strike flow applies them in order by
/// <see cref="DealData"/>; later the view raises the same object as an event when it shows the change.
/// </summary>
public abstract class BaseBattleStrikeCommand(bool isPlayer, bool isTargetSelf) : BaseEvent
{
    private IntentionCommands? group;
    private int insertPlace;

    /// <summary>The acting side is the player.</summary>
    public bool isPlayer { get; } = isPlayer;

    /// <summary>It aims at the acting side itself.</summary>
    public bool isTargetSelf { get; } = isTargetSelf;

    public ECmdView eCmdView { get; set; }

    /// <summary>The battle as it was when the intention was resolved; set while the view shows the command.</summary>
    public CapturedBattleData? CapturedBattleData { get; set; }

    /// <summary>The intention under which it was queued.</summary>
    public BattleData_Intention? IntentionBelongTo { get; set; }

    public bool IsTargetPlayer => isPlayer == isTargetSelf;

    /// <summary>What view and HUD read: the battle as it was at the command's time.</summary>
    public BattleDataCenter CaptureDataCenter => CapturedBattleData?.battleDataCenter ?? BattleDataCenter.Instance;

    /// <summary>A preview passes over the command: it is left to chance, or it would change what a preview doesn't put back.</summary>
    protected virtual bool IsSkippedInPreview => false;

    /// <summary>Applies the change. Most commands of the flow change nothing: being there is their effect.</summary>
    public virtual void DealData(BattleDataCenter dataCenter)
    {
    }

    /// <summary>0 is the acting side, any other number the opposite one.</summary>
    public bool IsTargetPlayerByInt(int aim) => isPlayer == (aim == 0);

    public override string ToString()
    {
        string name = GetType().Name["StrikeCommand".Length..];
        return IntentionBelongTo?.FullName is { } intention ? $"{intention} {name}" : name;
    }

    /// <summary>Adds to a preview what this command did to the battle.</summary>
    internal virtual void MeasureIn(CardSimulateResult result)
    {
    }

    /// <summary>Applies the command as the given place of a group.</summary>
    internal void DealIn(IntentionCommands group, int place, BattleDataCenter dataCenter)
    {
        this.group = group;
        insertPlace = place;
        if (!(dataCenter.IsPreviewingFace && IsSkippedInPreview))
        {
            DealData(dataCenter);
        }
    }

    /// <summary>
    /// Adds a command that follows from this one. It is applied right after this one and its earlier follow-ups, before
    /// anything else. Nothing happens for a command that is applied outside the strike flow.
    /// </summary>
    protected internal void ExcuteAddOtherCmd(BaseBattleStrikeCommand command)
    {
        if (group is not null)
        {
            command.IntentionBelongTo = IntentionBelongTo;
            group.Insert(++insertPlace, command);
            StrikesFlowManager.Announce(command, group.Intention.dataCenter);
        }
    }

    /// <summary>Tells the view that it will have player's cards to move for this command.</summary>
    protected void AnnounceMove(BattleDataCenter dataCenter)
    {
        if (IsTargetPlayer)
        {
            dataCenter.Events.Raise(new BattleEventAddCardTranslateCmd());
        }
    }

    /// <summary>The card that the command's intention comes from, or none.</summary>
    protected BattleData_Card? CardBelongTo =>
        IntentionBelongTo is { IsCardIntention: true } intention ? intention.IntentionFrom!.cardBelongTo : null;

    protected BattleData_Role ActionRole(BattleDataCenter dataCenter) => dataCenter.GetTargetRole(isPlayer);

    protected BattleData_Role TargetRole(BattleDataCenter dataCenter) => dataCenter.GetTargetRole(IsTargetPlayer);

    /// <summary>
    /// The intention's acting role or its opposite; the same as <see cref="TargetRole"/> when the flags come from the intention.
    /// </summary>
    protected BattleData_Role IntentionTarget()
    {
        var role = (IntentionBelongTo ?? throw new InvalidOperationException("The command belongs to no intention.")).actionRole;
        return isTargetSelf ? role : role.oppositeRole;
    }
}
