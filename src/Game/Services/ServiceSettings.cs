namespace Dusmere.Game;

using System;

/// <summary>Where outside services are reached. Nothing is set by default: then nothing leaves the computer.</summary>
public sealed class ServiceSettings
{
    /// <summary>Any web page whose answers carry the time.</summary>
    public Uri? NetworkTimeAddress { get; set; }
}
