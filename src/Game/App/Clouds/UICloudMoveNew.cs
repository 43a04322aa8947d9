namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Events;

/// <summary>Clouds that close over a scene, let the next one load behind them, and open on it.</summary>
public sealed class UICloudMoveNew : Component, IInterfaceElement
{
    private const float TimeOfCloseClouds = 0.7f;

    /// <summary>After this share of their way in the clouds hide everything.</summary>
    private const float Covered = 0.6f;

    private const float TimeOfRest = 0.1f;
    private const float TimeOfOpenClouds = 0.8f;

    /// <summary>Shown with the tip, which stands on it.</summary>
    public SceneObject Line { get; set; } = null!;

    public LocalizedText Tip { get; set; } = null!;

    /// <summary>The layers whose movements close and open the clouds.</summary>
    public List<CloudLayer> Layers { get; set; } = [];

    /// <summary>Shown on the way to a later floor of a chapter.</summary>
    public FloorStrip Floors { get; set; } = null!;

    /// <summary>How long the strip of floors plays.</summary>
    public float TimeOfAni { get; set; } = 2;

    /// <summary>Nothing happens while other clouds are passing.</summary>
    public static void LoadSecene(string scene, Action? onCloundClose, Action? onCloudOpen, bool isShowTip, bool isShowPasslayerAni)
    {
        var passes = PassCloudManager.Instance;
        if (passes.IsPassing)
        {
            Debug.LogError($"The way to {scene} was asked for while the scene is changing.");
        }
        else if (passes.GetCloud() is { } cloud)
        {
            passes.Passing = cloud;

            // From here on the game takes no touches, so they leave no sparks either.
            EventCenter.instance.Raise(new UIEventCloseScreenClickView());
            cloud.StartRoutine(cloud.Change(scene, onCloundClose, onCloudOpen, isShowTip, isShowPasslayerAni));
        }
        else
        {
            // Without clouds the change itself must not be lost.
            GameLoop.Current.Scenes.Load(scene, onCloundClose + onCloudOpen);
        }
    }

    public void Showtip(bool isShow) => Line.SetActive(isShow);

    private IEnumerator<Wait> Change(string scene, Action? onCloundClose, Action? onCloudOpen, bool isShowTip, bool isShowPasslayerAni)
    {
        // The tip comes with the clouds and goes with them, so that there is time to read it. Who is in a hurry would only see it
        // flicker; without it the change begins as soon as the screen is covered.
        float haste = BattleAnimData.Haste;
        bool hasTip = isShowTip && (!BattleAnimData.IsFastChosen || isShowPasslayerAni);
        DrawTip();
        Showtip(hasTip);
        Layers.ForEach(layer => layer.Close(TimeOfCloseClouds / haste));
        yield return Wait.Seconds(TimeOfCloseClouds / haste * (hasTip ? 1 : Covered));

        bool showsFloors = isShowPasslayerAni && Floors.SetInfo(PlayerData.Instance.currentChapter);
        PopupWindowManager.Instance.HidePopupWindow(true);
        Debug.Log("#Guide# cloud close");
        EventCenter.instance.Raise(new PAV_SceneChangingEvent());
        var load = GameLoop.Current.Scenes.Load(scene);
        if (showsFloors)
        {
            double end = Time.Now + TimeOfAni;
            yield return Wait.Until(() => Time.Now >= end || (load.IsDone && Input.Current.Pointer.WentDown));
        }

        yield return Wait.For(load);
        Debug.Log("#Guide# load secene over!");
        Run(onCloundClose);
        Floors.Fold();
        yield return Wait.Seconds(TimeOfRest / haste);

        Run(static () => EventCenter.instance.Raise(new CloudLoadSceneOver()));
        Layers.ForEach(layer => layer.Open(TimeOfOpenClouds / haste));
        yield return Wait.Seconds(TimeOfOpenClouds / haste);

        PassCloudManager.Instance.Passing = null;
        Object.Parent?.Destroy();
        Run(onCloudOpen);
        Debug.Log("#Guide# cloud open!");
    }

    private void DrawTip()
    {
        var tips = (ConfigureManager.Instance.defaultConfig.cloudTips ?? "").ToParaList('|');
        if (tips.Count > 0)
        {
            Tip.SetTextByKey(ShowRandom.Current.Pick(tips));
        }
    }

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
}
