namespace Dusmere.Game;

/// <summary>The service that collects errors from players' machines. Without one, nothing leaves the computer.</summary>
public interface ICrashReport
{
    void ReportHandledError(string name, string message, string stackText);
}
