namespace Dusmere.Game.Tests;

using System;

/// <summary>A calendar clock east of UTC that stands until it is set.</summary>
internal sealed class TestClock : TimeProvider
{
    public DateTimeOffset Now { get; set; } = new(2026, 3, 5, 12, 0, 0, TimeSpan.FromHours(8));

    public override TimeZoneInfo LocalTimeZone { get; } =
        TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(8), "test", "test");

    public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();
}
