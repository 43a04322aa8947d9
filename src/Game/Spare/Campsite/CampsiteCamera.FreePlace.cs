namespace Dusmere.Game;

public sealed partial class CampsiteCamera
{
    /// <summary>Glides to a place that need not be one of its own.</summary>
    public void GetCamerPosData(CampsiteCameraInfo info) => Glide(info, TrackerTime);
}
