namespace Dusmere.Game;

/// <summary>A collector of errors that has to be started first. The game ships none.</summary>
public interface ICrashReportService : ICrashReport
{
    /// <summary>From now on it also catches what would end the program.</summary>
    void Start(string appId, string userId);
}
