namespace Dusmere.Game;

/// <summary>A device, and the kind of compensation that is due to it.</summary>
public sealed record AwardItem(string DeviceId, string AwardType);
