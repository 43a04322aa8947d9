namespace Dusmere.Guide;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Whether the guided first run is being played, was played or declined, and its stored record.</summary>
public sealed partial class GuideManager : Singleton<GuideManager>
{
    private const string key = "GuideData";
    private const string JumpGuideKey = "IsJumpGuide";

    /// <summary>The tutorial is running; many screens hide a control meanwhile.</summary>
    public bool IsGuiding { get; set; }

    /// <summary>The record of the guided run; none before it was first started.</summary>
    public GuideData? Data { get; private set; }

    public bool IsJumpGuide => Preferences.Current.GetInt(JumpGuideKey) != 0;

    public void Init() => BackRecordData();

    /// <summary>The player declined or left the tutorial: it never starts again.</summary>
    public void JumpGuide() => Preferences.Current.SetInt(JumpGuideKey, 1);

    public void SaveData() => DataCenter.Instance.SaveData(key, Data);

    /// <summary>Forgets all changes since the last save.</summary>
    public void BackRecordData() => Data = DataCenter.Instance.ReadOrSetAside<GuideData>(key, SaveNotice.Record("UISaveOfGuide"));

    /// <summary>Makes the guided run the run in play.</summary>
    public void InitData()
    {
        var run = PlayerData.Instance;
        run.JobData = Data?._job;
        run.heroData = run.JobData?._hero;
        run.currentChapter = run.JobData?._chapters is [var chapter, ..] ? chapter : null;
        run.currentDung = run.currentChapter?.dungeons is [var floor, ..] ? floor : null;
        run.CurrentMap = run.currentChapter?.mapData;
    }
}
