namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A stepping stone of the camp's paths.</summary>
public sealed class CampsiteNode : Component, IClickable
{
    private const float AppearTime = 1.5f;

    /// <summary>The lanes it lies on; a crossing lies on several.</summary>
    public List<int> SignX { get; set; } = [];

    /// <summary>Its place along them.</summary>
    public int SignY { get; set; }

    /// <summary>The nodes one step away.</summary>
    public List<CampsiteNode> Neighbord { get; set; } = [];

    /// <summary>The building that hears who comes and goes.</summary>
    public CampsiteBuild? BelongToBuild { get; set; }

    public bool IsTriggerArea { get; set; }

    bool IClickable.CanBeClicked => Camp.TakesTaps;

    private static CampsiteManager Camp => CampsiteManager.Find()!;

    public void OnClick(Action? onArrive = null)
    {
        if (!IsTriggerArea)
        {
            EventCenter.instance.Raise(new UIEventHideCampsiteUI());
        }

        Camp.FindPath(this, onArrive);
    }

    /// <summary>The hero has come here, or was here already when the building was tapped.</summary>
    public void OnArrive(bool isInPlace)
    {
        if (BelongToBuild is not { } build)
        {
            return;
        }

        if (!isInPlace)
        {
            build.RequestState(CampsiteBuildStateType.Arrive);
        }
        else if (!Camp.CloseYuanDiTrigger)
        {
            EventCenter.instance.Raise(new UIEventShowCampsiteMainUI(build.BuildName, build.Object));
        }
    }

    public void OnLeave()
    {
        EventCenter.instance.Raise(new UIEventHideCampsiteUI());
        if (BelongToBuild is not { } build)
        {
            return;
        }

        build.ClosenteractiveAni();
        build.RequestState(CampsiteBuildStateType.Leave);
        if (IsTriggerArea)
        {
            EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.TrackerHero));
        }

        build.CanClick = false;
    }

    public void LockNodes() => Object.SetActive(false);

    public void UnlockIdleNodes() => Object.SetActive(true);

    /// <summary>Shows the stone coming together out of scraps.</summary>
    public void UnlockingIdleNodes()
    {
        Object.SetActive(true);
        foreach (var visual in Object.GetAllBelow<Visual>())
        {
            visual.AppearFromScraps(AppearTime);
        }
    }
}
