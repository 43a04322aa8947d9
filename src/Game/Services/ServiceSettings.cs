namespace Dusmere.Game;

using System;
using System.IO;
using System.Text.Json;
using Dusmere.Engine;

/// <summary>
/// Where outside services are reached, as "services.json" in the data folder says. Nothing is set by default: then nothing
/// leaves the computer.
/// </summary>
public sealed class ServiceSettings
{
    private const string FileName = "services.json";
    private const string DefaultCloudFolder = "cloud";
    private const string DefaultGameId = "0";

    public static ServiceSettings Current
    {
        get
        {
            var game = GameContext.Current;
            if (game.Find<ServiceSettings>() is not { } settings)
            {
                // A game that leaves the player's saves alone leaves their settings alone too.
                settings = Preferences.Current is FilePreferenceStore ? Read(DataFolder.Current) : new ServiceSettings();
                game.Set(settings);
            }

            return settings;
        }
    }

    /// <summary>Where the player's settings lie; the file isn't there before somebody makes it.</summary>
    public static string FilePath => Path.Combine(DataFolder.Current, FileName);

    /// <summary>Any web page whose answers carry the time.</summary>
    public Uri? NetworkTimeAddress { get; set; }

    /// <summary>A service that knows the public holidays.</summary>
    public Uri? HolidayAddress { get; set; }

    /// <summary>Where the backup is kept; a path that is not absolute starts at the data folder.</summary>
    public string CloudFolder { get; set; } = DefaultCloudFolder;

    public Uri? NoticeAddress { get; set; }

    public Uri? GiftCodeAddress { get; set; }

    public Uri? IdentityAddress { get; set; }

    /// <summary>Asked, in its own form, when <see cref="IdentityAddress"/> is not set.</summary>
    public Uri? OlderIdentityAddress { get; set; }

    public string IdentitySecretId { get; set; } = "";

    public string IdentitySecretKey { get; set; } = "";

    public Uri? PartnerAddress { get; set; }

    public string PartnerGameId { get; set; } = DefaultGameId;

    public string PartnerGameKey { get; set; } = "";

    public Uri? StoreAddress { get; set; }

    public string StoreAppId { get; set; } = "";

    public string CrashReportAppId { get; set; } = "";

    public string VideoAppId { get; set; } = "";

    public string VideoAppKey { get; set; } = "";

    public string VideoPlacement { get; set; } = "";

    public string AnalyticsAppId { get; set; } = "";

    public string AnalyticsChannel { get; set; } = "";

    /// <summary>The file has a mistake, so nothing in it counts.</summary>
    public bool IsUnreadable { get; private init; }

    /// <summary>As if the program were always started with <c>--dev</c>.</summary>
    public bool DeveloperTools { get; set; }

    /// <summary>The one setting that also counts in a game that leaves the player's saves alone.</summary>
    public static bool AsksForDeveloperTools() =>
        (Preferences.Current is FilePreferenceStore ? Current : Read(DataFolder.Current)).DeveloperTools;

    /// <summary>The settings of a data folder; a file with a mistake is logged and sets nothing.</summary>
    public static ServiceSettings Read(string folder)
    {
        string file = Path.Combine(folder, FileName);
        try
        {
            return File.Exists(file) ? Parse(File.ReadAllText(file)) : new ServiceSettings();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            Debug.LogErrorFormat("{0} cannot be read: {1}", FileName, error.Message);
            return new ServiceSettings { IsUnreadable = true };
        }
    }

    private static ServiceSettings Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        return new ServiceSettings
        {
            NetworkTimeAddress = Address(nameof(NetworkTimeAddress)),
            HolidayAddress = Address(nameof(HolidayAddress)),
            CloudFolder = Folder(nameof(CloudFolder)) ?? DefaultCloudFolder,
            NoticeAddress = Address(nameof(NoticeAddress)),
            GiftCodeAddress = Address(nameof(GiftCodeAddress)),
            IdentityAddress = SecureAddress(nameof(IdentityAddress)),
            OlderIdentityAddress = SecureAddress(nameof(OlderIdentityAddress)),
            IdentitySecretId = Text(nameof(IdentitySecretId)),
            IdentitySecretKey = Text(nameof(IdentitySecretKey)),
            PartnerAddress = Address(nameof(PartnerAddress)),
            PartnerGameId = Text(nameof(PartnerGameId)) is { Length: > 0 } gameId ? gameId : DefaultGameId,
            PartnerGameKey = Text(nameof(PartnerGameKey)),
            StoreAddress = Address(nameof(StoreAddress)),
            StoreAppId = Text(nameof(StoreAppId)),
            CrashReportAppId = Text(nameof(CrashReportAppId)),
            VideoAppId = Text(nameof(VideoAppId)),
            VideoAppKey = Text(nameof(VideoAppKey)),
            VideoPlacement = Text(nameof(VideoPlacement)),
            AnalyticsAppId = Text(nameof(AnalyticsAppId)),
            AnalyticsChannel = Text(nameof(AnalyticsChannel)),
            DeveloperTools = document.RootElement.TryGetProperty(nameof(DeveloperTools), out var tools) && tools.GetBoolean(),
        };

        string Text(string name) => document.RootElement.TryGetProperty(name, out var value) ? value.GetString() ?? "" : "";

        Uri? Address(string name) => Text(name) switch
        {
            "" => null,
            var text when Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" => address,
            _ => throw new JsonException(name + " is no web address."),
        };

        // A name and an identification number never cross a network in the clear.
        Uri? SecureAddress(string name) =>
            Address(name) is { Scheme: "http", IsLoopback: false } ? throw new JsonException(name + " needs https.") : Address(name);

        string? Folder(string name) => Text(name) switch
        {
            "" => null,
            var text when text.IndexOfAny(Path.GetInvalidPathChars()) < 0 => text,
            _ => throw new JsonException(name + " is no path."),
        };
    }
}
