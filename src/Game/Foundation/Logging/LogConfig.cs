namespace Dusmere.Game;

/// <summary>The settings of one log sink.</summary>
public sealed class LogConfig
{
    public string Name { get; set; } = string.Empty;

    /// <summary>"File" or "Engine"; any other word makes no sink.</summary>
    public string Type { get; set; } = string.Empty;

    public bool Enable { get; set; }

    public LogLevel LogLevel { get; set; }

    public int LogFilter { get; set; }

    public string LogFile { get; set; } = string.Empty;

    public bool Roll { get; set; }
}
