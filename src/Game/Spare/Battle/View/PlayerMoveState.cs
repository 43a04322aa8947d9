namespace Dusmere.Game;

/// <summary>Whether a figure walks.</summary>
public enum PlayerMoveState
{
    Idle = 0,
    Run = 1,
}
