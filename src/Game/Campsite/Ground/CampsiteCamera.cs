namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Glides between the fixed places of the camp's camera.</summary>
public sealed partial class CampsiteCamera : Component
{
    private const float LeaveTime = 1.3f;

    private CampsiteCameraType current = CampsiteCameraType.Campsite;

    /// <summary>The places; what has none of its own looks at the whole camp.</summary>
    public List<CampsiteCameraInfo> Places { get; set; } = [];

    /// <summary>Seconds of a glide.</summary>
    public float TrackerTime { get; set; } = 1;

    public void SetCamera(CampsiteCameraType type)
    {
        current = type;
        Glide(type == CampsiteCameraType.LeaveSelectHero ? LeaveTime : TrackerTime);
    }

    /// <summary>Shows the whole camp again after a building's celebration.</summary>
    public void BackFromTracker()
    {
        SetCamera(CampsiteCameraType.Campsite);
        EventCenter.instance.Raise(new CampEventRecoverClick());
    }

    protected override void OnCreated()
    {
        this.Listen<CampEventSetCampCamera>(OnSetCamera);
        Screen.Current.Resized += FitScreen;
        AtEnd(() => Screen.Current.Resized -= FitScreen);
        FitScreen();
    }

    /// <summary>
    /// Places are set for 16:9. A narrower window sees more above and below, as the interface does, and loses no house at its sides.
    /// </summary>
    private static float FieldOf(CampsiteCameraInfo place)
    {
        float taller = place.IsForPad ? 1 : Screen.Current.CanvasSize.Y / Screen.ReferenceHeight;
        return float.RadiansToDegrees(2 * MathF.Atan(MathF.Tan(float.DegreesToRadians(place.Field) / 2) * taller));
    }

    private void OnSetCamera(CampEventSetCampCamera e) => SetCamera(e.CameraPosType);

    private void FitScreen()
    {
        ScreenManager.Instance.RefreshAspectScale();
        Glide(0);
    }

    private void Glide(float time)
    {
        if ((Find(current) ?? Find(CampsiteCameraType.Campsite)) is { } place)
        {
            Glide(place, time);
        }
    }

    private void Glide(CampsiteCameraInfo place, float time)
    {
        if (Get<Camera>() is not { } camera)
        {
            return;
        }

        Object.StopTweens();
        Object.MoveTo(place.Position, time).SetEase(Ease.OutCubic);
        Object.TurnTo(place.Rotation, time).SetEase(Ease.OutCubic);
        Tweens.To(() => camera.FieldOfView, value => camera.FieldOfView = value, FieldOf(place), time)
            .SetEase(Ease.InOutCubic).SetTarget(Object);
    }

    private CampsiteCameraInfo? Find(CampsiteCameraType type) =>
        (ScreenManager.Instance.IsPad() ? Places.Find(place => place.Type == type && place.IsForPad) : null)
        ?? Places.Find(place => place.Type == type && !place.IsForPad);
}
