/*
 * Carries a building's kind and object from CampsiteBuild, on a tap or the altar's visit, to its
 * listeners.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Asks for a building's window.</summary>
public sealed class UIEventShowCampsiteMainUI(CampsiteBuildType buildName, SceneObject buildObj) : BaseEvent
{
    public CampsiteBuildType BuildName { get; } = buildName;

    public SceneObject BuildObj { get; } = buildObj;
}
