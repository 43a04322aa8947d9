namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// Something that shows a value of the battle. It moves with the commands of the replay, each of which carries the battle as
/// it was then; whenever the replay has caught up, the screen hands it the battle itself. So no missed command can leave a
/// wrong number standing.
/// </summary>
public abstract class BattleHudPart : Component, IInterfaceElement
{
    protected static BattleDataCenter Battle => BattleDataCenter.Instance;

    /// <summary>Shows this state of the battle. What is shown already stays as it is, and makes no sound.</summary>
    public abstract void Refresh(BattleDataCenter battle);

    /// <summary>Refreshes whenever the replay reaches such a command.</summary>
    protected void Follow<T>() where T : BaseBattleStrikeCommand => this.Listen<T>(command => Refresh(command.CaptureDataCenter));
}
