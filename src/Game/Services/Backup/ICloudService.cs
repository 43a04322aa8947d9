namespace Dusmere.Game;

using System;

/// <summary>A place that keeps one backup for each account. Every call returns at once and is answered once, on the main thread.</summary>
public interface ICloudService
{
    /// <summary>Where backups lie, in words for the player.</summary>
    string Place { get; }

    bool IsReachable { get; }

    /// <summary>It runs its own login and wants no phone number.</summary>
    bool IsHardCore { get; }

    bool IsLogin { get; }

    /// <summary>Who is logged in by the service's own login.</summary>
    string UserId { get; }

    /// <summary>Answers with the user's id, or with what went wrong.</summary>
    void HardcoreLogin(Action<string> onSuccess, Action<string> onFail);

    void QuerySmsCode(string phoneNumber, Action<bool> wasSent);

    void CheckSmsCode(string phoneNumber, string code, Action onSuccess, Action<string> onFail);

    void Logout();

    void Upload(string file, Action<string> onSuccess, Action<string> onFail);

    /// <summary>
    /// Has written the account's backup to the file when it reports success. Where this computer's own disk refuses it, the
    /// failure is the name of that <see cref="Engine.StoreProblem"/>.
    /// </summary>
    void Download(string file, Action<string> onSuccess, Action<string> onFail);
}
