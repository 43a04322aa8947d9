namespace Dusmere.Game;

// Notices by which screens switch each other's interface on and off. They carry nothing.

/// <summary>The waiting overlay goes: a service has answered, or the window has the focus again.</summary>
public sealed class UIEventCloseWaitingPop : BaseEvent;

/// <summary>The mask over the start film goes.</summary>
public sealed class UIEventCloseMask : BaseEvent;

public sealed class UIEventShowCampsiteMask : BaseEvent;

public sealed class UIEventHideCampsiteMask : BaseEvent;

/// <summary>The campsite's buttons go while the hero walks.</summary>
public sealed class UIEventHideCampsiteUI : BaseEvent;

/// <summary>Touches leave no sparks any more.</summary>
public sealed class UIEventCloseScreenClickView : BaseEvent;

public sealed class UIEventOpenScreenClickView : BaseEvent;

/// <summary>The map takes no taps.</summary>
public sealed class UIEventCloseGlobalClicks : BaseEvent;

public sealed class UIEventRecoverGlobalClicks : BaseEvent;

public sealed class UIEventHideTargetHead : BaseEvent;

/// <summary>The head of the map's target answers to no taps.</summary>
public sealed class UIEventCloseTargetHeadPop : BaseEvent;

public sealed class UIEventOpenTargetHeadPop : BaseEvent;

/// <summary>A hand card has become a key card.</summary>
public sealed class UIEventPlayKeyCardComeEffect : BaseEvent;

public sealed class UIEventModifyZonePosition(float aDefaultFloat, int aDefaultInt, string aDefaultString)
    : BaseEvent(aDefaultFloat, aDefaultInt, aDefaultString);
