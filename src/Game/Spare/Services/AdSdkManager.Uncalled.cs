namespace Dusmere.Game;

public sealed partial class AdSdkManager
{
    /// <summary>How many times in a run a video may pay for going back to before a battle.</summary>
    public int GameWatchAdBackBeforeBattleLimit { get; }

    /// <summary>How many times in a run a video may pay for going back to the start of the floor.</summary>
    public int GameWatchAdBackThisFloorLimit { get; }
}
