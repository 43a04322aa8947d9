namespace Dusmere.Game;

using System;

/// <summary>Moves or makes cards of the target. The lists that it fills on the way tell the view what to show.</summary>
public abstract class StrikeCommandCardMove(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    private BattleData_Role? role;

    /// <summary>Whose cards they are.</summary>
    public BattleData_Role Role => role ?? throw new InvalidOperationException("The command wasn't applied yet.");

    public sealed override void DealData(BattleDataCenter dataCenter)
    {
        role = TargetRole(dataCenter);
        MoveCards(dataCenter);
    }

    protected abstract void MoveCards(BattleDataCenter dataCenter);

    /// <summary>Tells the player that there is no card, or none of those asked for.</summary>
    protected void ReportNoCard(bool isSpecialCard) =>
        ExcuteAddOtherCmd(new StrikeCommandDrawCardNoCardInternal(isSpecialCard, isPlayer, isTargetSelf));
}
