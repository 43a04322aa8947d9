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

    /// <summary>Any web page whose answers carry the time.</summary>
    public Uri? NetworkTimeAddress { get; set; }

    /// <summary>A service that knows the public holidays.</summary>
    public Uri? HolidayAddress { get; set; }

    public string AnalyticsAppId { get; set; } = "";

    public string AnalyticsChannel { get; set; } = "";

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
            return new ServiceSettings();
        }
    }

    private static ServiceSettings Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        return new ServiceSettings
        {
            NetworkTimeAddress = Address(nameof(NetworkTimeAddress)),
            HolidayAddress = Address(nameof(HolidayAddress)),
            AnalyticsAppId = Text(nameof(AnalyticsAppId)),
            AnalyticsChannel = Text(nameof(AnalyticsChannel)),
        };

        string Text(string name) => document.RootElement.TryGetProperty(name, out var value) ? value.GetString() ?? "" : "";

        Uri? Address(string name) => Text(name) switch
        {
            "" => null,
            var text when Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" => address,
            _ => throw new JsonException(name + " is no web address."),
        };
    }
}
