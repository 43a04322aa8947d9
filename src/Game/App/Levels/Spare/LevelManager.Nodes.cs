namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class LevelManager
{
    /// <summary>A cell that has nothing to show.</summary>
    public static SceneObject TakeEmptyNode() => new SceneObject("Node").Add<MapNode>().Object;
}
