namespace Dusmere.Engine;

using System.Numerics;

// Height is y, the ground is x and z; a camera looks along its +z. A positive turn about y takes forward (+z) toward +x.
public sealed partial class SceneObject
{
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 world = Matrix4x4.Identity;
    private bool isMoved = true;

    /// <summary>The rectangle of an interface object; none for objects of the scene.</summary>
    public RectPlacement? Rect { get; private set; }

    /// <summary>Counts up when the world placement may have changed since it was last read.</summary>
    public int PlacementVersion { get; private set; }

    public Vector3 LocalPosition
    {
        get => Rect is null ? localPosition : new Vector3(Rect.AnchorPoint + Rect.AnchoredPosition, localPosition.Z);
        set
        {
            localPosition = value;
            if (Rect is not null)
            {
                Rect.AnchoredPosition = new Vector2(value.X, value.Y) - Rect.AnchorPoint;
            }

            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>A further scale, which is <see cref="Hover"/>'s alone: tweens and layouts never see it, and so never keep it.</summary>
    internal float Lift
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                MarkMoved();
            }
        }
    } = 1;

    /// <summary>Local turn in degrees about x, y and z.</summary>
    public Vector3 LocalAngles
    {
        get => Angles.FromRotation(localRotation);
        set => LocalRotation = Angles.ToRotation(value);
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = parent is null ? value : Vector3.Transform(value, Inverse(parent.World));
    }

    public Quaternion Rotation
    {
        get => parent is null ? localRotation : Quaternion.Normalize(parent.Rotation * localRotation);
        set => LocalRotation = parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    public Vector3 WorldScale
    {
        get => parent is null ? localScale : parent.WorldScale * localScale;
        set
        {
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new Vector3(Ratio(value.X, above.X), Ratio(value.Y, above.Y), Ratio(value.Z, above.Z));

            static float Ratio(float wanted, float given) => given == 0 ? wanted : wanted / given;
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// <summary>From this object's own space to the world's (row vectors).</summary>
    public ref readonly Matrix4x4 World
    {
        get
        {
            if (isMoved)
            {
                var local = Matrix4x4.CreateScale(localScale * Lift) * Matrix4x4.CreateFromQuaternion(localRotation);
                local.Translation = LocalPosition;
                world = parent is null ? local : local * parent.World;
                isMoved = false;
            }

            return ref world;
        }
    }

    /// <summary>Turns the object so that its forward points at a place; the world's up stays up.</summary>
    public void LookAt(Vector3 target) => Rotation = Angles.LookRotation(target - Position);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 ToLocal(Vector3 place) => Vector3.Transform(place, Inverse(World));

    /// <summary>Gives the object a rectangle, which makes it an interface object.</summary>
    public RectPlacement GetOrAddRect()
    {
        if (Rect is null)
        {
            var place = localPosition;
            Rect = new RectPlacement(this);
            LocalPosition = place;
        }

        return Rect;
    }

    internal void MarkMoved()
    {
        // Reading a placement reads all parents' first, so below a moved object everything is known to be moved.
        if (isMoved)
        {
            return;
        }

        isMoved = true;
        PlacementVersion++;
        foreach (var child in children)
        {
            child.MarkMoved();
        }
    }

    private static Matrix4x4 Inverse(in Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;
}
