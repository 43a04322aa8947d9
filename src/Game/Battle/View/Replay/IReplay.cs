namespace Dusmere.Game;

/// <summary>Shows, one after the other, the intentions that the rules have resolved.</summary>
public interface IReplay
{
    /// <summary>The rules are ahead of the screen.</summary>
    bool IsShowing { get; }

    /// <summary>Nothing is left to show, and nothing waits for that.</summary>
    bool IsIdle { get; }

    /// <summary>From now on it hears the resolved intentions, and every <see cref="BattleEventAnimQueueFinishCallback"/>.</summary>
    void Init();

    /// <summary>Nothing more is shown, and nothing that waits runs.</summary>
    void Destroy();
}
