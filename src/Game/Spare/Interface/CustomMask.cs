namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A mask that cuts off only the objects that it names, not what lies below them or beside them.</summary>
public sealed class CustomMask : Mask
{
    public List<SceneObject> objsToMask { get; set; } = [];

    public override bool Cuts(SceneObject target) => objsToMask.Contains(target);
}
