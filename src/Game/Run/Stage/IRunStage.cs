namespace Dusmere.Game;

using System;

/// <summary>
/// Where a run is played: the one place at which its rules wait for the player or change the scene. The screens are one
/// stage; <see cref="InstantRunStage"/> is another, on which a whole run passes at once.
/// </summary>
public interface IRunStage
{
    /// <summary>Puts a prompt before the player, above those that are still open. It is never answered inside this call.</summary>
    void Ask(Prompt prompt);

    /// <summary>
    /// Leaves for the battle scene; prompts that are still open are dropped. A grant may go on there: only the other roads end it.
    /// </summary>
    void EnterBattle(BattleFight fight);

    /// <summary>Leaves for the map of the current floor; prompts that are still open are dropped.</summary>
    void EnterMap(MapEntry entry);

    /// <summary>The run is over, or put aside: leaves for the campsite.</summary>
    void GoHome(int starDust);

    /// <summary>Runs an action after a while, unless the scene has been left by then.</summary>
    void CallLater(float seconds, Action action);
}
