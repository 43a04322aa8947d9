namespace Dusmere.Game;

using System;

/// <summary>Shows, one after the other, the intentions that the rules have resolved.</summary>
public interface IReplay
{
    /// <summary>The rules are ahead of the screen.</summary>
    bool IsShowing { get; }

    /// <summary>Nothing is left to show, and nothing waits for that.</summary>
    bool IsIdle { get; }

    void Init();

    /// <summary>Nothing more is shown, and nothing that waits runs.</summary>
    void Destroy();

    /// <summary>Runs an action once nothing is left to show: at once, if that is so now.</summary>
    void WhenReplayed(Action action);
}
