namespace Dusmere.Game;

using System;

/// <summary>The places where the campsite's camera stands.</summary>
public enum CampsiteCameraType
{
    SelectHero = 0,
    Campsite = 1,
    Mainmenu = 2,
    BackFromGuid = 3,
    TrackerHero = 4,
    Skin = 5,
    LeaveSelectHero = 6,
}

/// <summary>Puts the buildings into the states that the account holds.</summary>
public sealed class CampEventIntialize : BaseEvent;

/// <summary>The ground takes no taps.</summary>
public sealed class CampEventCloseClick : BaseEvent;

public sealed class CampEventRecoverClick : BaseEvent;

/// <summary>Moves the camera to one of its places.</summary>
public sealed class CampEventSetCampCamera(CampsiteCameraType cameraPosType) : BaseEvent
{
    public CampsiteCameraType CameraPosType { get; } = cameraPosType;
}

/// <summary>Star dust has come home: the buildings that it opens are unlocked.</summary>
public sealed class CampEventCheckBuildUnlockAni(int score) : BaseEvent
{
    public int Score { get; } = score;
}

/// <summary>Keeps which buildings are open.</summary>
public sealed class CampEventSaveData : BaseEvent;

public sealed class CampEventOpenStarBox : BaseEvent;

public sealed class CampEventCloseStarBox : BaseEvent;

/// <summary>The guide leads the hero to the altar.</summary>
public sealed class CampEventEnterGuide(Action? trigger) : BaseEvent
{
    public Action? Trigger { get; } = trigger;
}

/// <summary>The guide has something to say.</summary>
public sealed class CampEventTriggerGuidePop(Action? triggerPop) : BaseEvent
{
    public Action? TriggerPop { get; } = triggerPop;
}

public sealed class CampEventPassGuide : BaseEvent;

/// <summary>Puts one building into a state.</summary>
public sealed class CampEventChangeBuildState(CampsiteBuildType buildName, CampsiteBuildStateType stateType) : BaseEvent
{
    public CampsiteBuildType BuildName { get; } = buildName;

    public CampsiteBuildStateType StateType { get; } = stateType;
}

public sealed class CampEventAppearCrystal : BaseEvent;

public sealed class CampEventCloseCrystal : BaseEvent;
