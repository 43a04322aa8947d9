namespace Dusmere.Guide;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Leads a new player through the guided first run, stage by stage. What is stored is the run as each stage found it.</summary>
public sealed partial class GuideManager : Singleton<GuideManager>
{
    private const string key = "GuideData";
    private const string JumpGuideKey = "IsJumpGuide";
    private const string Layout = "Config/GuideLevel";

    private readonly List<GuideStage> _allStages =
        [new Stage1(), new Stage2(), new Stage3(), new Stage4(), new Stage5(), new Stage6(), new Stage7(), new Stage8(), new Stage9()];
    private readonly MainMenu mainMenuStep = new();

    /// <summary>The tutorial is running; many screens hide a control meanwhile.</summary>
    public bool IsGuiding { get; set; }

    /// <summary>The record of the guided run; none before it was first started.</summary>
    public GuideData? Data { get; private set; }

    public bool IsJumpGuide => Preferences.Current.GetInt(JumpGuideKey) != 0;

    /// <summary>The stage that is running, if one is.</summary>
    public GuideStage? CurrentStage { get; private set; }

    public void Init() => BackRecordData();

    /// <summary>Closes the top window and offers the tutorial, or to go on with it; false when it is not for this player.</summary>
    public bool CheckGuide()
    {
        if (Data is { isComplete: 1 } || IsJumpGuide || HasProgress())
        {
            return false;
        }

        PopupWindowManager.Instance.HidePopupWindow(false);
        mainMenuStep.Start([]);
        return true;
    }

    public void StartNewGuide()
    {
        Debug.Log("#Guide# CreateData");
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsStartGuide()));
        Data = DataCenter.Deserize<GuideData>(Resources.Current.Text(Layout)!);
        foreach (var cell in Data._job!._chapters[0].mapData.GetAll(GridType.Enemy))
        {
            MapDataExtern.Init(cell.enermy!, cell.enermy!.monsterID);
        }

        Data.currentStage = 0;
        SaveData();
        Continue();
    }

    /// <summary>Plays the record's stage from its beginning.</summary>
    public void Continue()
    {
        Debug.Log("#Guide# Continue");
        IsGuiding = true;
        InitData();
        EnterStage().LoadScene();
    }

    /// <summary>Begins a lost fight again, at full life: who came to it with his last points would lose it for ever.</summary>
    public void TryAgain()
    {
        BackRecordData();
        var hero = Data!._job!._hero!;
        hero.hp = hero.maxhp;
        SaveData();
        Continue();
    }

    /// <summary>The game is on its way into the next stage's scene already, so none is loaded.</summary>
    public void NextStage()
    {
        if (Data!.currentStage < _allStages.Count - 1)
        {
            Data.currentStage++;
            EnterStage();
        }
        else
        {
            Complete();
        }

        SaveData();
    }

    public void EndCurrentStep() => CurrentStage?.EndCurrent();

    public void NextStep() => CurrentStage?.NextStep();

    /// <summary>The player declined or left the tutorial: it never starts again.</summary>
    public void JumpGuide() => Preferences.Current.SetInt(JumpGuideKey, 1);

    /// <summary>For tools and tests that play as someone who knows the game: no tutorial, and no tip within a run.</summary>
    public void PassOverEverything()
    {
        JumpGuide();
        NewbieGuideManager.PassOverRunTips();
        foreach (string point in (ReadOnlySpan<string>)["GameStart", "CardShop"])
        {
            if (!PlayerGuideManager.Instance.isPointSaved(point))
            {
                PlayerGuideManager.Instance.saveGuideDataPoint(point);
            }
        }
    }

    public void SaveData() => DataCenter.Instance.SaveData(key, Data);

    /// <summary>Leaves the stage, and forgets all that has happened since it began.</summary>
    public void BackRecordData()
    {
        LeaveStage();
        Data = DataCenter.Instance.ReadOrSetAside<GuideData>(key, SaveNotice.Record("UISaveOfGuide"));
    }

    /// <summary>Makes the guided run the run in play.</summary>
    public void InitData() => PlayerData.Instance.PointAt(Data?._job);

    public void UnInitData() => PlayerData.Instance.PointAt(null);

    private GuideStage EnterStage()
    {
        LeaveStage();
        var stage = CurrentStage = _allStages[int.Clamp(Data!.currentStage, 0, _allStages.Count - 1)];
        Debug.Log("currentStage:" + stage.GetType().Name);
        stage.Init();
        stage.Start(this);
        return stage;
    }

    private void LeaveStage()
    {
        CurrentStage?.UnInit();
        CurrentStage = null;
    }
}
