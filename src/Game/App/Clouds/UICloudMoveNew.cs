namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.QellData;

/// <summary>Clouds that close over a scene, let the next one load behind them, and open on it.</summary>
public sealed class UICloudMoveNew : Component, IFrameHook, IInterfaceElement
{
    private const float TimeOfCloseClouds = 1.3f;
    private const float TimeOfOpenClouds = 1;

    private string RandomTipKey = "";
    private SceneObject? group;

    public Label? Tip1 { get; set; }

    public Label? Tip2 { get; set; }

    /// <summary>Keeps the pointer from what the clouds do not cover yet.</summary>
    public SceneObject? Block { get; set; }

    /// <summary>Ornament beside the tip.</summary>
    public SceneObject? Line { get; set; }

    /// <summary>The layers whose movements close and open the clouds.</summary>
    public List<CloudLayer> Layers { get; set; } = [];

    /// <summary>The strip of floors, shown on the way to a later floor of a chapter.</summary>
    public SceneObject? FloorStrip { get; set; }

    public SceneObject? currentGroup { get; set; }

    public SceneObject? NextGroup { get; set; }

    public SceneObject? BeforeGroup { get; set; }

    public SceneObject? LastGroup { get; set; }

    /// <summary>How long the strip of floors plays.</summary>
    public float TimeOfAni { get; set; } = 3.7f;

    public static void LoadSecene(string scene, Action? onCloundClose, Action? onCloudOpen, bool isShowTip, bool isShowPasslayerAni)
    {
        if (PassCloudManager.Instance.GetCloud() is { } cloud)
        {
            cloud.StartRoutine(cloud.Change(scene, onCloundClose, onCloudOpen, isShowTip, isShowPasslayerAni));
        }
        else
        {
            // Without clouds the change itself must not be lost.
            GameLoop.Current.Scenes.Load(scene, () =>
            {
                onCloundClose?.Invoke();
                onCloudOpen?.Invoke();
            });
        }
    }

    public void Showtip(bool isShow)
    {
        Tip1?.Object.SetActive(isShow);
        Tip2?.Object.SetActive(isShow);
        Line?.SetActive(isShow);
        OnFrame();
    }

    public void OnFrame()
    {
        string tip = LocalizationManager.Instance.GetString(RandomTipKey);
        ConfirmBox.Write(Tip1, tip);
        ConfirmBox.Write(Tip2, tip);
    }

    /// <summary>Fills the strip of floors; a chapter's first floor has none.</summary>
    public void SetInfo()
    {
        Chapter? chapter = PlayerData.Instance.currentChapter;
        int count = chapter?.dungeons.Count ?? 0;
        int level = chapter?.level ?? 1;
        if (level == 1 || count <= 1)
        {
            TimeOfAni = 0;
            return;
        }

        FloorStrip?.SetActive(true);
        BeforeGroup?.SetActive(level > 2 || count == 4);
        LastGroup?.SetActive(count > 2 && !(level == 3 && count == 3));
        Fill(NextGroup, level);
        Fill(currentGroup, level - 1);
        switch (level)
        {
            case 2:
                Fill(LastGroup, 3);
                Fill(BeforeGroup, 4);
                break;
            case 3:
                Fill(LastGroup, 4);
                Fill(BeforeGroup, 1, isBehind: true);
                break;
            case 4:
                Fill(BeforeGroup, 2, isBehind: true);
                Fill(LastGroup, 1, isBehind: true);
                break;
        }
    }

    protected override void OnCreated()
    {
        List<string> tips = (ConfigureManager.Instance.defaultConfig.cloudTips ?? "").ToParaList('|');
        if (tips.Count > 0)
        {
            RandomTipKey = tips.RandMgrPop(popout: false, isUseSeed: true)!;
        }

        Showtip(false);
        FloorStrip?.SetActive(false);
    }

    private IEnumerator<Wait> Change(string scene, Action? onCloundClose, Action? onCloudOpen, bool isShowTip, bool isShowPasslayerAni)
    {
        PassCloudManager passes = PassCloudManager.Instance;
        while (passes.IsPassing)
        {
            yield return Wait.EndOfFrame;
        }

        passes.Passing = this;
        Layers.ForEach(layer => layer.Close(TimeOfCloseClouds));
        yield return Wait.Seconds(TimeOfCloseClouds);
        Showtip(isShowTip);
        PopupWindowManager.Instance.HidePopupWindow(true);
        Debug.Log("#Guide# cloud close");
        EventCenter.instance.Raise(new PAV_SceneChangingEvent());
        if (isShowPasslayerAni)
        {
            SetInfo();
        }

        SceneLoad load = GameLoop.Current.Scenes.Load(scene, allowActivation: !isShowPasslayerAni);
        if (isShowPasslayerAni)
        {
            yield return Wait.Seconds(TimeOfAni);

            // Its pictures go with the old scene.
            FloorStrip?.SetActive(false);
            load.AllowActivation = true;
        }

        yield return Wait.For(load);
        Debug.Log("#Guide# load secene over!");
        Run(onCloundClose);
        yield return Wait.Seconds(0.5f);
        EventCenter.instance.Raise(new CloudLoadSceneOver());
        Showtip(false);
        FloorStrip?.SetActive(false);
        Block?.SetActive(false);
        passes.Passing = null;
        Layers.ForEach(layer => layer.Open(TimeOfOpenClouds));
        yield return Wait.Seconds(TimeOfOpenClouds);
        Run(onCloudOpen);
        Debug.Log("#Guide# cloud open!");
        RootOf(Object).Destroy();
    }

    private static SceneObject RootOf(SceneObject target) => target.Parent is { } above ? RootOf(above) : target;

    /// <summary>The clouds must open whatever the caller's action does.</summary>
    private void Run(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception failure)
        {
            EngineLog.Exception(failure, this);
        }
    }

    private void Fill(SceneObject? target, int floor, bool isBehind = false)
    {
        group = target;
        List<Dungeon>? floors = PlayerData.Instance.currentChapter?.dungeons;
        if (group is null || floors is null || floor < 1 || floor > floors.Count
            || ConfigureManager.Instance.GetExploreSecene(floors[floor - 1].secene) is not { } row)
        {
            return;
        }

        if (isBehind)
        {
            group.Find("Lock")?.SetActive(false);
        }

        if (group.Find<Image>("Image") is { } icon)
        {
            icon.Sprite = SpriteSets.Current.Get("NextLevel", row.sceneLevel ?? "");
        }

        ConfirmBox.Write(group.Find<Label>("Name"), $"{LocalizationManager.Instance.GetString(row.name)} LV{floor}");
    }
}
