namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The run in play: the records belong to the account's job, this object only points at them.</summary>
public sealed partial class PlayerData : Singleton<PlayerData>
{
    public Dungeon? currentDung { get; set; }

    public Chapter? currentChapter { get; set; }

    public Mapdata? CurrentMap { get; set; }

    public JobData? JobData { get; set; }

    public HeroData? heroData { get; set; }

    /// <summary>A level-up offer is on the screen.</summary>
    public bool IsInCheck { get; set; }

    public void SaveData() => JobDataIO.Save(JobData, GameMode.NormalMode);
}
