namespace Dusmere.Game;

/// <summary>How the view treats a command.</summary>
public enum ECmdView
{
    /// <summary>Shown as part of its intention's replay.</summary>
    ANIMATIONG = 0,

    /// <summary>The HUD only refreshes its bars.</summary>
    REFRESH = 1,
}
