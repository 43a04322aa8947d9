/*
 * Moves marked rectangles in from the side where the notch lies. OnFrame notices a turn of the
 * device and has OffsetAllRectsWithDeviceOrientation place the whole list again, as does marking a
 * target. Without a notch the list and the side are still kept, but no offset is written.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

// A phone may have a notch, and changes its side when it is turned round. Neither ever happens on a desktop.
public sealed partial class ScreenManager : IFrameHook
{
    private const float NotchWidth = 44;

    private readonly List<SceneObject> needAnchorUiList = [];
    /// <summary>
    /// The last reading of any kind, so that OnFrame acts only on a change.
    /// </summary>
    private DeviceOrientation lastDeviceOrientation = DeviceOrientation.LandscapeLeft;

    /// <summary>Where the notch lies: a device that is laid flat keeps its side.</summary>
    private DeviceOrientation lastLandscape = DeviceOrientation.LandscapeLeft;

    /// <summary>
    /// Setting it moves nothing by itself; listed targets follow at the next turn or the next mark.
    /// </summary>
    public bool IsHasNotch
    {
        get;
        set
        {
            field = value;
            Debug.Log("#Notch#notch : " + value);
        }
    }

    public static bool IsLandscape(DeviceOrientation orientation) =>
        orientation is DeviceOrientation.LandscapeLeft or DeviceOrientation.LandscapeRight;

    /// <summary>From now on the rectangle keeps clear of the notch.</summary>
    public void MarkReAnchoredScreenRot(SceneObject target)
    {
        if (target.Rect is null)
        {
            Debug.LogError("error notch: " + target.Name);
            return;
        }

        if (!needAnchorUiList.Contains(target))
        {
            needAnchorUiList.Add(target);
        }

        // Takes the remembered side, since the device may lie flat just now.
        OffsetAllRectsWithDeviceOrientation(lastLandscape);
    }

    public void ClearAnchoredScreenRot(SceneObject target)
    {
        // Only a listed target is reset, and to zero: offsets it had before it was marked are not
        // kept.
        if (needAnchorUiList.Remove(target) && IsHasNotch)
        {
            target.Rect!.OffsetMin = target.Rect.OffsetMax = Vector2.Zero;
        }
    }

    public void OnFrame()
    {
        var orientation = Device.Current.Orientation;
        if (orientation != lastDeviceOrientation)
        {
            lastDeviceOrientation = orientation;
            Debug.Log("#Notch#屏幕旋转：" + orientation);
            OffsetAllRectsWithDeviceOrientation(orientation);
        }
    }

    partial void LookForNotch() => IsHasNotch = Device.Current.HasNotch;

    /// <summary>
    /// On the left the offsets become (44, 0) and (0, 0), on the right (0, 0) and (-44, 0). They
    /// are set, not added, so repeated passes don't pile up.
    /// </summary>
    private static void OffsetRectWithDeviceOrientation(RectPlacement rect, DeviceOrientation side)
    {
        bool isRight = side == DeviceOrientation.LandscapeRight;
        rect.OffsetMin = new Vector2(isRight ? 0 : NotchWidth, 0);
        rect.OffsetMax = new Vector2(isRight ? -NotchWidth : 0, 0);
    }

    private void OffsetAllRectsWithDeviceOrientation(DeviceOrientation orientation)
    {
        lastLandscape = IsLandscape(orientation) ? orientation : lastLandscape;
        // Dead targets go first, because the loop below reaches into the Rect of each one left.
        needAnchorUiList.RemoveAll(static target => !target.IsAlive());
        if (IsHasNotch)
        {
            needAnchorUiList.ForEach(target => OffsetRectWithDeviceOrientation(target.Rect!, lastLandscape));
        }
    }
}
