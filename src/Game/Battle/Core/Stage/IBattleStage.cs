namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>One step of what is shown of the cards: it starts movements, and gives the seconds to wait before the next step.</summary>
public delegate float ViewCardAnimDelegate();

/// <summary>
/// Where a battle is played: the one place at which the rules wait for the screen or for the player. The battle view is
/// one stage; <see cref="InstantStage"/> is another, on which a whole battle passes at once.
/// </summary>
public interface IBattleStage
{
    /// <summary>The stage replays each resolved intention later, and so needs a picture of the battle as it was then.</summary>
    bool IsReplaying { get; }

    /// <summary>A choice of cards is open, so no card may be played.</summary>
    bool IsInStopLogic { get; }

    /// <summary>Seconds for which the monster thinks before its first card.</summary>
    float delayMonsterStartPlayCard { get; }

    /// <summary>Joins the battle: after the rules, before the controllers and the turn loop.</summary>
    void Init();

    /// <summary>The battle is left: whatever still waits never runs.</summary>
    void Destroy();

    /// <summary>The player is done with the battle's result and goes back to where he came from.</summary>
    void ExitBattle();

    /// <summary>The player plays a card of his hand. It is seen to leave before the rules act on it, and may then lie elsewhere.</summary>
    void ShowPlay(BattleData_Card card);

    /// <summary>One intention was resolved. A replaying stage hears of it by <see cref="BattleIntentionDoneEvent"/> instead.</summary>
    void OnIntentionDone(BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> commands);

    /// <summary>A choice was announced but will never be offered: it ends as an empty one does.</summary>
    void DropChoice(StrikeCommandBreakFlow command);

    /// <summary>Runs a step after everything queued before it was shown.</summary>
    void EnqueueAnim(ViewCardAnimDelegate step);

    /// <summary>Runs an action once all intentions resolved so far were replayed.</summary>
    void WhenReplayed(Action action);

    /// <summary>Runs an action after a while, unless the battle has been left by then.</summary>
    void CallLater(float seconds, Action action);

    /// <summary>Shows or takes away the banner of the player's turn.</summary>
    void ShowPlayerTurn(bool isShown);

    /// <summary>Runs an action once the card that the monster is about to play can be seen.</summary>
    void AfterMonsterCardShown(Action action);
}
