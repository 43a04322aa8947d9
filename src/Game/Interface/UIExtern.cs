namespace Dusmere.Game;

using System;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Reflection;
using Dusmere.Engine;

/// <summary>Small operations on interface objects.</summary>
public static partial class UIExtern
{
    /// <summary>The template path of a window class itself, not of its bases; none when it has none.</summary>
    public static string? getPrefabPath(Type type, int index = 0) =>
        type.GetCustomAttribute<TemplatePath>(inherit: false) is { } mark && index < mark.path.Length ? mark.path[index] : null;

    public static string? getPrefabPath<T>() => PathOf<T>.Value;

    /// <summary>Puts a canvas before the interface camera, or the scene's main camera when there is none.</summary>
    public static void SetUICamera(Canvas canvas)
    {
        canvas.Camera = UICanvasCamera.uiCamera ?? Camera.Main;
        canvas.PlaneDistance = 20;
    }

    /// <summary>Adds a copy that keeps the template's name, at the parent's origin and switched on.</summary>
    public static SceneObject AddPrefabChild(SceneObject parent, SceneObject template, bool needRestScale = false) =>
        Settle(template.Copy(parent), template.Name, needRestScale);

    public static SceneObject AddPrefabChild(SceneObject parent, Template template, bool needRestScale = false) =>
        Settle(template.Copy(parent), template.Name, needRestScale);

    /// <summary>The first component of a class on an active object of a name, at or below the parent.</summary>
    public static T? FindComponentByName<T>(SceneObject parent, string name) where T : Component =>
        parent.GetAllBelow<T>().Find(component => component.Object.Name == name);

    /// <summary>Whether the pointer's place is looked at anew. Off, the answer is that of the frame's beginning.</summary>
    public static ref bool isUseNewDetech => ref GameContext.Current.Get<PointerTest>().IsNew;

    public static bool IsPointerOverUI()
    {
        var pointer = Input.Current.Pointer;
        return isUseNewDetech ? Picking.Current.FindInterface(pointer.Position).Object is not null : pointer.IsOverInterface;
    }

    /// <summary>Calls back when the pictures at and below an object can be drawn without delay; not when it is gone by then.</summary>
    public static void WhenUnpacked(SceneObject target, Action show) =>
        SpriteSets.Current.Unpack(target.GetAllBelow<Image>(includeHidden: true).ConvertAll(static image => image.Sprite), () =>
        {
            if (target.IsAlive())
            {
                show();
            }
        });

    /// <summary>Puts an object and everything below it on a camera layer.</summary>
    public static void SetLayer(SceneObject target, int layer)
    {
        target.Layer = layer;
        foreach (var child in target.Children)
        {
            SetLayer(child, layer);
        }
    }

    private static SceneObject Settle(SceneObject copy, string name, bool needRestScale)
    {
        copy.Name = name;
        copy.LocalPosition = Vector3.Zero;
        copy.LocalRotation = Quaternion.Identity;
        if (needRestScale)
        {
            copy.LocalScale = Vector3.One;
        }

        copy.SetActive(true);
        return copy;
    }

    [SuppressMessage("Design", "CA1000", Justification = "One path a class.")]
    private static class PathOf<T>
    {
        public static readonly string? Value = getPrefabPath(typeof(T));
    }

    private sealed class PointerTest
    {
        public bool IsNew = true;
    }
}
