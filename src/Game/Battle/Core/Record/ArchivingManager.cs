namespace Dusmere.Game;

using System;

/// <summary>
/// Would keep a battle in the middle of the fight, but is switched off: a battle that is left starts anew from the run as
/// it was saved on entering it. The battle and its HUD call here at the points where an archive would have to act.
/// </summary>
public sealed partial class ArchivingManager : Singleton<ArchivingManager>
{
    public const bool isUseBattleInstantlyArchive = false;

    /// <summary>The player has played a card or released a skill.</summary>
    public bool isExecuteAction { get; set; }

    /// <summary>A skill was released. Nothing is stored, and so the callback is never heard.</summary>
    public void archiving(object? owner, Action? callback)
    {
    }

    /// <summary>A choice of cards opens: a battle can't be stored halfway through a card.</summary>
    public void stopArchivingNextTime()
    {
    }

    /// <summary>A battle starts.</summary>
    public void recoverData()
    {
    }

    /// <summary>A battle has ended, or its run was given up.</summary>
    public void deleteArchive()
    {
    }
}
