namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Asks a widget where it is, so that something on another canvas can be laid over it.</summary>
public abstract class AnchorEvent(SceneObject resTransform) : BaseEvent
{
    private readonly SceneObject resTransform = resTransform;

    /// <summary>The widget that has answered, if one has.</summary>
    public SceneObject? AnchorTransform { get; private set; }

    public static void RaiseAnchor(AnchorEvent evt)
    {
        EventCenter.instance.Raise(evt);
        Anchor(evt.resTransform, evt.AnchorTransform);
    }

    /// <summary>Moves an element to where the anchor is on the screen, whichever cameras draw the two.</summary>
    public static void Anchor(SceneObject? resTransform, SceneObject? anchorTransform)
    {
        if (!resTransform.IsAlive() || !anchorTransform.IsAlive()
            || Picking.CameraOf(resTransform) is not { } own
            || Picking.CameraOf(anchorTransform) is not { } other)
        {
            return;
        }

        var pixel = other.WorldToScreen(anchorTransform.Position);
        if (Picking.OnPlane(own.ScreenRay(new Vector2(pixel.X, pixel.Y)), resTransform) is { } way)
        {
            var before = resTransform.Position;
            resTransform.Position = resTransform.ToWorld(new Vector3(way, 0));
            Debug.LogFormat("#Anchor#Anchor {0} {1} {2} {3}", resTransform.Name, before, anchorTransform.Name, resTransform.Position);
        }
    }

    public void SetAnchor(SceneObject anchorTransform) => AnchorTransform = anchorTransform;
}

public sealed class AnchorEventGuideJobWarrior(SceneObject resTransform) : AnchorEvent(resTransform);

public sealed class AnchorEventGuideJobPaladin(SceneObject resTransform) : AnchorEvent(resTransform);

public sealed class AnchorEventGuideJobSamural(SceneObject resTransform) : AnchorEvent(resTransform);

public sealed class AnchorEventGuideJobAlchemist(SceneObject resTransform) : AnchorEvent(resTransform);

public sealed class AnchorEventGuideJobNecromancer(SceneObject resTransform) : AnchorEvent(resTransform);
