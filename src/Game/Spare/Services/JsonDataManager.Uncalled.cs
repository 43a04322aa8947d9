namespace Dusmere.Game;

public sealed partial class JsonDataManager
{
    /// <summary>The first compensation that is due to this device; empty when there is none.</summary>
    public string MatchDeviceId() => PlayerDeviceList.Find(static entry => entry.DeviceId == DeviceId.Current)?.AwardType ?? "";
}
