namespace Dusmere.Game;

/// <summary>For the tutorial: the camera is on its way back to the hero.</summary>
public sealed class CameraStartTrackPlayer : BaseEvent;

/// <summary>And has arrived.</summary>
public sealed class CamerStopTrackPlayer : BaseEvent;
