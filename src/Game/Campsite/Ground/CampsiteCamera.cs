namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>One place of the camp's camera.</summary>
[Authored]
public sealed class CampsiteCameraInfo
{
    public CampsiteCameraType Type { get; set; }

    public Vector3 Position { get; set; }

    /// <summary>Turn in degrees.</summary>
    public Vector3 Rotation { get; set; }

    /// <summary>Vertical opening angle in degrees.</summary>
    public float Field { get; set; } = 40;

    /// <summary>Counts on screens of 4:3 only.</summary>
    public bool IsForPad { get; set; }
}

/// <summary>Glides between the fixed places of the camp's camera.</summary>
public sealed class CampsiteCamera : Component
{
    private const float LeaveTime = 1.3f;

    /// <summary>The places; what has none of its own looks at the whole camp.</summary>
    public System.Collections.Generic.List<CampsiteCameraInfo> Places { get; set; } = [];

    /// <summary>Seconds of a glide.</summary>
    public float TrackerTime { get; set; } = 1;

    public void SetCamera(CampsiteCameraType type)
    {
        if ((Find(type) ?? Find(CampsiteCameraType.Campsite)) is not { } place || Get<Camera>() is not { } camera)
        {
            return;
        }

        float time = type == CampsiteCameraType.LeaveSelectHero ? LeaveTime : TrackerTime;
        Object.StopTweens();
        Object.MoveTo(place.Position, time).SetEase(Ease.OutCubic);
        Object.TurnTo(place.Rotation, time).SetEase(Ease.OutCubic);
        Tweens.To(() => camera.FieldOfView, value => camera.FieldOfView = value, place.Field, time).SetEase(Ease.InOutCubic).SetTarget(Object);
    }

    /// <summary>Shows the whole camp again after a building's celebration.</summary>
    public void BackFromTracker()
    {
        SetCamera(CampsiteCameraType.Campsite);
        EventCenter.instance.Raise(new CampEventRecoverClick());
    }

    protected override void OnCreated() => EventCenter.instance.AddListener<CampEventSetCampCamera>(OnSetCamera);

    protected override void OnDestroyed() => EventCenter.instance.RemoveListener<CampEventSetCampCamera>(OnSetCamera);

    private void OnSetCamera(CampEventSetCampCamera e) => SetCamera(e.CameraPosType);

    private CampsiteCameraInfo? Find(CampsiteCameraType type) =>
        (ScreenManager.Instance.IsPad() ? Places.Find(place => place.Type == type && place.IsForPad) : null)
        ?? Places.Find(place => place.Type == type && !place.IsForPad);
}
