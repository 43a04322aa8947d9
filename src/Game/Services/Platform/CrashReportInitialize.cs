namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Hands every error to the crash-report service, where the game was given one and the settings an id for it.</summary>
public static class CrashReportInitialize
{
    public static void Init()
    {
        if (ServiceSettings.Current.CrashReportAppId is not { Length: > 0 } appId
            || GameContext.Current.Find<ICrashReportService>() is not { } service)
        {
            return;
        }

        service.Start(appId, DeviceId.Current);

        // The first gets the errors while logging is off, the second those that reach the console.
        Logger.CrashReport = service;
        EngineConsole.Current.MessageLogged += (text, stack, kind) =>
        {
            if (kind is not (LogKind.Log or LogKind.Warning))
            {
                service.ReportHandledError(kind.ToString(), text, stack);
            }
        };
        Debug.Log("CrashReport_Intialized!");
    }
}
