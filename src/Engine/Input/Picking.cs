namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

/// <summary>Finds what lies under a point of the screen or on a ray: interface first, then the touch areas of the scene.</summary>
public sealed class Picking
{
    private readonly List<IPointerSurface> surfaces = [];
    private readonly List<TouchArea> areas = [];

    public static Picking Current => GameContext.Current.Get<Picking>();

    /// <summary>Every object that the pointer could meet, were it not covered.</summary>
    internal IEnumerable<SceneObject> Touchable =>
        surfaces.Where(static surface => surface.TakesPointer).Select(static surface => surface.Object)
        .Concat(areas.Select(static area => area.Object));

    /// <summary>The camera that draws an interface object, or none for an object of the scene.</summary>
    public static Camera? CameraOf(SceneObject target) => target.GetAbove<Canvas>()?.DrawnBy;

    /// <summary>Where a ray meets the plane of an object, in its own units; none when it runs beside it.</summary>
    public static Vector2? OnPlane(in Ray ray, SceneObject target)
    {
        if (!Matrix4x4.Invert(target.World, out var inverse))
        {
            return null;
        }

        var start = Vector3.Transform(ray.Start, inverse);
        var along = Vector3.TransformNormal(ray.Direction, inverse);
        float distance = -start.Z / along.Z;
        return float.IsFinite(distance) && distance >= 0
            ? new Vector2(start.X + (along.X * distance), start.Y + (along.Y * distance))
            : null;
    }

    public PointerHit Find(Vector2 point)
    {
        var onInterface = FindInterface(point);
        return onInterface.Object is not null ? onInterface : FindScene(point);
    }

    /// <summary>The topmost interface element at a point of the screen, but for one that is looked through.</summary>
    public PointerHit FindInterface(Vector2 point, SceneObject? except = null)
    {
        IPointerSurface? best = null;
        Canvas? bestCanvas = null;
        Camera? seenBy = null;
        Canvas? canvas = null;
        Camera? camera = null;
        Ray ray = default;
        for (int i = 0; i < surfaces.Count; i++)
        {
            var surface = surfaces[i];
            if (!surface.TakesPointer || surface.Object == except || surface.Object.GetAbove<Canvas>() is not { } own)
            {
                continue;
            }

            if (own != canvas)
            {
                canvas = own;
                camera = own.TakesPointer ? own.DrawnBy : null;
                camera = camera?.Sees(own.Layer) == true ? camera : null;
                ray = camera?.ScreenRay(point) ?? default;
            }

            if (camera is not null && OnPlane(ray, surface.Object) is { } local && surface.IsHit(local) && IsOpen(surface.Object, ray)
                && (best is null || IsInFront(surface, own, camera, best, bestCanvas!, seenBy!)))
            {
                best = surface;
                bestCanvas = own;
                seenBy = camera;
            }
        }

        return best is null ? default : new PointerHit(best.Object, seenBy, IsInterface: true, best.Object.Position);
    }

    /// <summary>The touch area at a point of the screen that is drawn in front; of equal ones the nearest.</summary>
    public PointerHit FindScene(Vector2 point)
    {
        var cameras = Renderer.Current.Cameras;
        for (int i = cameras.Count - 1; i >= 0; i--)
        {
            var camera = cameras[i];
            if (camera.Target is null && Find(camera.ScreenRay(point), camera, byDrawing: true) is { Object: not null } hit)
            {
                return hit;
            }
        }

        return default;
    }

    /// <summary>The nearest touch area on a ray, whatever is drawn.</summary>
    public PointerHit Find(in Ray ray) => Find(ray, null, byDrawing: false);

    internal void Add(IPointerSurface surface) => surfaces.Add(surface);

    internal void Remove(IPointerSurface surface) => surfaces.Remove(surface);

    internal void Add(TouchArea area) => areas.Add(area);

    internal void Remove(TouchArea area) => areas.Remove(area);

    private PointerHit Find(in Ray ray, Camera? camera, bool byDrawing)
    {
        TouchArea? best = null;
        float bestDistance = float.MaxValue;
        (int Layer, int Order) bestRank = default;
        for (int i = 0; i < areas.Count; i++)
        {
            var area = areas[i];
            if ((camera is not null && !camera.Sees(area.Object.Layer)) || area.Hit(ray) is not { } distance || area.Object.IsDying)
            {
                continue;
            }

            var rank = byDrawing ? FrontOf(area.Object) : default;
            int byRank = best is null ? 1 : rank.CompareTo(bestRank);
            if (byRank > 0 || (byRank == 0 && distance < bestDistance))
            {
                best = area;
                bestDistance = distance;
                bestRank = rank;
            }
        }

        return best is null ? default : new PointerHit(best.Object, camera, IsInterface: false, ray.At(bestDistance));
    }

    /// <summary>The frontmost place in the drawing order that an object's visuals take.</summary>
    private static (int Layer, int Order) FrontOf(SceneObject target)
    {
        (int Layer, int Order) front = (int.MinValue, int.MinValue);
        Visit(target, ref front);
        return front.Layer == int.MinValue ? (0, 0) : front;

        static void Visit(SceneObject at, ref (int Layer, int Order) front)
        {
            for (int i = 0; i < at.Components.Count; i++)
            {
                if (at.Components[i] is Visual { IsOn: true } visual && (visual.SortingLayer, visual.Order).CompareTo(front) > 0)
                {
                    front = (visual.SortingLayer, visual.Order);
                }
            }

            for (int i = 0; i < at.Children.Count; i++)
            {
                if (at.Children[i].IsActive)
                {
                    Visit(at.Children[i], ref front);
                }
            }
        }
    }

    /// <summary>Whether no mask or group above keeps the pointer off.</summary>
    private static bool IsOpen(SceneObject target, in Ray ray)
    {
        // The second half of a double click must not hit what the first has closed.
        if (target.IsDying)
        {
            return false;
        }

        for (var at = target; at is not null; at = at.Parent)
        {
            for (int i = 0; i < at.Components.Count; i++)
            {
                switch (at.Components[i])
                {
                    case AlphaGroup { IsOn: true, TakesPointer: false }:
                        return false;
                    case Mask { IsOn: true } mask
                        when at != target && mask.Cuts(target)
                            && (OnPlane(ray, at) is not { } local || !mask.Contains(local)):
                        return false;
                }
            }
        }

        return true;
    }

    private static bool IsInFront(IPointerSurface a, Canvas canvasA, Camera cameraA, IPointerSurface b, Canvas canvasB, Camera cameraB)
    {
        if (canvasA != canvasB)
        {
            IDrawingRoot rootA = canvasA;
            IDrawingRoot rootB = canvasB;
            int order = cameraA == cameraB ? 0 : cameraA.Order.CompareTo(cameraB.Order);
            order = order != 0 ? order : rootA.SortingLayer.CompareTo(rootB.SortingLayer);
            order = order != 0 ? order : rootA.Order.CompareTo(rootB.Order);
            if (order != 0)
            {
                return order > 0;
            }

            float nearer = cameraA.DepthOf(canvasA.Object.Position) - cameraB.DepthOf(canvasB.Object.Position);
            if (MathF.Abs(nearer) > 0.01f)
            {
                return nearer < 0;
            }
        }

        return IsLater(a.Object, b.Object);
    }

    /// <summary>Whether an object comes later in the tree than another: children after their parent, siblings in order.</summary>
    private static bool IsLater(SceneObject a, SceneObject b)
    {
        int depthA = Depth(a);
        int depthB = Depth(b);
        bool isDeeper = depthA > depthB;
        var atA = a;
        var atB = b;
        for (; depthA > depthB; depthA--)
        {
            atA = atA.Parent!;
        }

        for (; depthB > depthA; depthB--)
        {
            atB = atB.Parent!;
        }

        if (atA == atB)
        {
            return isDeeper;
        }

        while (atA.Parent != atB.Parent)
        {
            atA = atA.Parent!;
            atB = atB.Parent!;
        }

        return atA.SiblingIndex > atB.SiblingIndex;

        static int Depth(SceneObject at)
        {
            int depth = 0;
            for (var above = at.Parent; above is not null; above = above.Parent)
            {
                depth++;
            }

            return depth;
        }
    }
}
