namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

/// <summary>
/// A cut-out made of jointed parts, seen as one piece of card: first the rims of all parts, then the parts, and behind them
/// one soft shadow on the ground. Its object stands between its feet. An <see cref="Animator"/> moves it.
/// </summary>
public sealed class Figure : Visual
{
    /// <summary>Interface units in a unit of space.</summary>
    private const float UnitsInSpace = 100;
    private const float SmallScale = 0.6f;
    private const float OverlapAlpha = 0.6f;

    private FigurePlan? plan;
    private bool isReady;
    private Piece[] pieces = [];
    private Vector2[] pieceJoints = [];
    private Matrix3x2[] joints = [Matrix3x2.Identity];
    private JointPose[] pose = [JointPose.Rest];
    private Vector2 foot;
    private SKRect box;
    private Material?[]? partMaterials;

    public FigurePlan? Plan
    {
        get => plan;
        set
        {
            plan = value;
            isReady = false;
            partMaterials = null;
            pose = new JointPose[(value?.Parts.Length ?? 0) + 1];
            pose[0] = JointPose.Rest;
            value?.Rest(pose);
        }
    }

    /// <summary>Looks the other way.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>Darkness of the shadow on the ground; 0 for none.</summary>
    public float Shadow { get; set; } = 0.4f;

    /// <summary>The shadows of its parts are laid over each other instead of merged, which costs far less for a large figure.</summary>
    public bool HasCheapShadow { get; set; }

    /// <summary>A figure on an interface rectangle lies in its canvas.</summary>
    public override bool FollowsCanvas => Object.Rect is not null;

    /// <summary>From the feet to the top in rest, in the object's own units; 0 without a picture.</summary>
    public float Height
    {
        get
        {
            Prepare();
            return -box.Top * Unit;
        }
    }

    /// <summary>From the feet to the edge that it looks at, in rest and in the object's own units.</summary>
    public float Front
    {
        get
        {
            Prepare();
            return (plan is { FacesLeft: true } ? -box.Left : box.Right) * Unit;
        }
    }

    public override SKRect Bounds
    {
        get
        {
            Prepare();
            var reach = Reach;
            (float left, float right) = IsMirrored ? (-reach.Right, -reach.Left) : (reach.Left, reach.Right);
            return new SKRect(left * Unit, reach.Top * Unit, right * Unit, reach.Bottom * Unit);
        }
    }

    /// <summary>One pose a joint, the whole figure first.</summary>
    internal Span<JointPose> Pose => pose;

    /// <summary>How far its movements carry it, in its own units: raised arms, and from where the whole of it is just now.</summary>
    private SKRect Reach
    {
        get
        {
            float side = MathF.Max(box.Width, box.Height) * 0.4f;
            float x = pose[0].X * (plan is { FacesLeft: true } ? -1 : 1);
            return new SKRect(
                box.Left - side + MathF.Min(x, 0),
                box.Top - side - MathF.Max(pose[0].Y, 0),
                box.Right + side + MathF.Max(x, 0),
                box.Bottom + (side / 2));
        }
    }

    private bool HasShadow => Shadow > 0 && Quality.Current.Preset.HasShadows;

    private float Unit => (Object.Rect is null ? 1 / UnitsInSpace : 1) * (plan?.Scale ?? 1);

    /// <summary>
    /// Where a named point of the figure is in the world just now. Every figure has "head", "body", "foot", "handL" and "handR";
    /// an unknown name gives the body.
    /// </summary>
    public Vector3 PlaceOf(string point)
    {
        Prepare();
        MoveJoints();
        var place = Vector2.Transform(point switch
        {
            "head" => new Vector2(box.MidX, box.Top),
            "foot" => Vector2.Zero,
            "handL" => new Vector2(box.Left, box.MidY),
            "handR" => new Vector2(box.Right, box.MidY),
            _ => new Vector2(box.MidX, box.MidY),
        }, joints[0]);
        foreach (var own in plan?.Points ?? [])
        {
            if (own.Name == point)
            {
                place = Vector2.Transform(own.Place - JointPlace(own.Joint), joints[own.Joint]);
            }
        }

        return Object.ToWorld(new Vector3(IsMirrored ? -place.X : place.X, -place.Y, 0) * Unit);
    }

    /// <summary>Small snippets from the middle of its largest part: scraps in its own colours, for a particle system.</summary>
    public Sprite[] CutScraps()
    {
        const int Across = 4;
        Prepare();
        Sprite? largest = null;
        foreach (var piece in pieces)
        {
            if (piece.Sprite is { } sprite && (largest is null || sprite.Width * sprite.Height > largest.Width * largest.Height))
            {
                largest = sprite;
            }
        }

        if (largest is null)
        {
            return [];
        }

        (var image, var whole) = largest.Smallest;
        whole.Inflate(-whole.Width / 4, -whole.Height / 4);
        var size = new SKSize(whole.Width / Across, whole.Height / Across);
        var scraps = new Sprite[Across * Across];
        for (int i = 0; i < scraps.Length; i++)
        {
            var corner = new SKPoint(whole.Left + (i % Across * size.Width), whole.Top + (i / Across * size.Height));
            scraps[i] = new Sprite("Scrap", image, SKRect.Create(corner, size), 10, 7);
        }

        return scraps;
    }

    /// <summary>
    /// A part's own material, made at the first call: tints a weapon apart from the body. None when there is no such part.
    /// </summary>
    public Material? MaterialOf(string part)
    {
        int index = Array.FindIndex(plan?.Parts ?? [], own => own.Name == part);
        if (index < 0)
        {
            return null;
        }

        partMaterials ??= new Material?[pose.Length];
        return partMaterials[index + 1] ??= Material?.Copy() ?? new Material(part);
    }

    public override void Draw(SKCanvas canvas, float groupAlpha)
    {
        Prepare();
        if (pieces.Length == 0)
        {
            return;
        }

        MoveJoints();
        float alpha = groupAlpha * Color.A * pose[0].Alpha;
        canvas.Scale(IsMirrored ? -Unit : Unit, Unit);
        if (HasShadow)
        {
            DrawShadow(canvas, Shadow * alpha);
        }

        // Pieces that lie over each other must fade as one.
        bool isLayer = alpha < 1 && pieces.Length > 1;
        if (isLayer)
        {
            canvas.SaveLayer(Reach, Painter.Current.Fill(Color.Black, alpha));
            alpha = 1;
        }

        foreach (var piece in pieces)
        {
            DrawPiece(canvas, piece, piece.Rim, piece.RimCorner, alpha);
        }

        foreach (var piece in pieces)
        {
            DrawPiece(canvas, piece, piece.Sprite, piece.Corner, alpha);
        }

        if (isLayer)
        {
            canvas.Restore();
        }
    }

    internal override void NameSprites(List<(Sprite? Sprite, bool HasShadow)> into)
    {
        Prepare();
        bool hasShadow = HasShadow;
        foreach (var piece in pieces)
        {
            into.Add((piece.Sprite, hasShadow));
            into.Add((piece.Rim, false));
        }
    }

    internal override void Mark(ScreenMarks marks, in Lens lens)
    {
        Prepare();
        MoveJoints();
        var units = Matrix3x2.CreateScale(IsMirrored ? -Unit : Unit, Unit);
        foreach (var piece in pieces)
        {
            if (!piece.Sprite.IsAlive())
            {
                continue;
            }

            int look = HashCode.Combine(
                piece.Sprite.Look, Shadow, pose[0].Alpha, pose[piece.Joint].Alpha, partMaterials?[piece.Joint]?.Look);
            (var widest, var corner) = piece.Rim is null ? (piece.Sprite, piece.Corner) : (piece.Rim, piece.RimCorner);
            var place = SKRect.Create(corner.X, corner.Y, widest.Width, widest.Height);
            marks.Add(place, ToSkia(joints[piece.Joint] * units), look);
            if (HasShadow)
            {
                place.Inflate(SoftShadow.Margin, SoftShadow.Margin);
                marks.Add(place, ToSkia(joints[piece.Joint] * SoftShadow.Fall(IsMirrored) * units), look);
            }
        }
    }

    private void DrawPiece(SKCanvas canvas, Piece piece, Sprite? sprite, Vector2 corner, float alpha)
    {
        alpha *= pose[piece.Joint].Alpha;
        if (sprite.IsAlive() && alpha > 0)
        {
            var paint = Painter.Current.For(Color.WithAlpha(1), alpha, partMaterials?[piece.Joint] ?? Material);
            int before = canvas.Save();
            canvas.Concat(ToSkia(joints[piece.Joint]));
            canvas.DrawSprite(sprite, SKRect.Create(corner.X, corner.Y, sprite.Width, sprite.Height), paint);
            canvas.RestoreToCount(before);
        }
    }

    private void DrawShadow(SKCanvas canvas, float alpha)
    {
        int before = canvas.Save();

        // A layer keeps the shadows of the parts from darkening each other. In a small figure nobody sees that, and it is dear.
        bool isSmall = HasCheapShadow || MathF.Abs(canvas.TotalMatrix.ScaleY) < SmallScale;
        bool isLayer = pieces.Length > 1 && !isSmall;
        if (pieces.Length > 1 && isSmall)
        {
            alpha *= OverlapAlpha;
        }

        var fall = SoftShadow.Fall(IsMirrored);
        if (isLayer)
        {
            // A layer costs what it covers.
            var reach = Reach;
            float aside = -reach.Top * MathF.Abs(fall.M21);
            var layer = new SKRect(
                reach.Left - (IsMirrored ? aside : 0),
                reach.Top * fall.M22,
                reach.Right + (IsMirrored ? 0 : aside),
                reach.Bottom);
            canvas.SaveLayer(layer, Painter.Current.Fill(Color.Black, alpha));
        }

        foreach (var piece in pieces)
        {
            if (!piece.Sprite.IsAlive())
            {
                continue;
            }

            var shadow = SoftShadow.Of(piece.Sprite);
            int outer = canvas.Save();
            canvas.Concat(ToSkia(joints[piece.Joint] * fall));
            var place = SKRect.Create(piece.Corner.X, piece.Corner.Y, piece.Sprite.Width, piece.Sprite.Height);
            place.Inflate(SoftShadow.Margin, SoftShadow.Margin);
            float strength = (isLayer ? 1 : alpha) * pose[piece.Joint].Alpha;
            canvas.DrawImage(shadow, place, Painter.Smooth, Painter.Current.Fill(Color.Black, strength));
            canvas.RestoreToCount(outer);
        }

        canvas.RestoreToCount(before);
    }

    private static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    private void MoveJoints()
    {
        joints[0] = Move(pose[0]);
        for (int i = 1; i < joints.Length; i++)
        {
            int parent = plan!.Parts[i - 1].Parent;
            joints[i] = Move(pose[i]) * Matrix3x2.CreateTranslation(JointPlace(i) - JointPlace(parent)) * joints[parent];
        }
    }

    /// <summary>A pose as a movement in the drawing: whoever is drawn looking left goes forward to the left.</summary>
    private Matrix3x2 Move(in JointPose pose)
    {
        var move = pose.ToMatrix();
        if (plan is { FacesLeft: true })
        {
            move.M12 = -move.M12;
            move.M21 = -move.M21;
            move.M31 = -move.M31;
        }

        return move;
    }

    private Vector2 JointPlace(int joint) => joint == 0 ? foot : pieceJoints[joint - 1];

    /// <summary>
    /// Looks up the pictures. Where the file names no joint or foot, it is the picture's own origin or the middle of its lower edge.
    /// </summary>
    private void Prepare()
    {
        if (isReady)
        {
            return;
        }

        isReady = true;
        var parts = plan?.Parts ?? [];
        pieceJoints = new Vector2[parts.Length];
        joints = new Matrix3x2[parts.Length + 1];
        var sprites = new Sprite?[parts.Length];
        box = SKRect.Empty;
        for (int i = 0; i < parts.Length; i++)
        {
            var part = parts[i];
            sprites[i] = SpriteSets.Current.Get(part.Set, part.Sprite);
            float width = sprites[i]?.Width - 2 * part.Room.X ?? 0;
            float height = sprites[i]?.Height - part.Room.Y ?? 0;
            var drawn = SKRect.Create(part.Corner.X, part.Corner.Y, width, height);
            box = i == 0 ? drawn : part.IsHidden ? box : SKRect.Union(box, drawn);
            pieceJoints[i] = float.IsNaN(part.Joint.X)
                ? part.Corner + new Vector2(width * (sprites[i]?.PivotX ?? 0.5f), height * (1 - (sprites[i]?.PivotY ?? 0)))
                : part.Joint;
        }

        foot = plan is null || float.IsNaN(plan.Foot.X) ? new Vector2(box.MidX, box.Bottom) : plan.Foot;
        foot.Y += plan?.Lift ?? 0;
        box.Offset(-foot.X, -foot.Y);
        pieces = new Piece[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            int index = plan!.DrawOrder[i];
            var part = parts[index];
            var corner = part.Corner - part.Room - pieceJoints[index];
            var rim = sprites[index] is null ? null : SpriteSets.Current.Find(part.Set, part.Sprite + "@rim");
            var wider = rim is null ? default : new Vector2(rim.Width - sprites[index]!.Width, rim.Height - sprites[index]!.Height) / 2;
            pieces[i] = new Piece(index + 1, sprites[index], corner, rim, corner - wider);
        }
    }

    private readonly record struct Piece(int Joint, Sprite? Sprite, Vector2 Corner, Sprite? Rim, Vector2 RimCorner);
}
