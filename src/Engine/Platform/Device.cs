namespace Dusmere.Engine;

using System;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Reflection;
using System.Runtime.InteropServices;
using static SDL.SDL3;

/// <summary>What a game may ask about the program and the computer it runs on.</summary>
public sealed class Device
{
    private string? language;

    public static Device Current => GameContext.Current.Get<Device>();

    /// <summary>The program's version, such as "1.4.0".</summary>
    public string Version { get; set; } = ReadVersion();

    /// <summary>The version as a number that grows from one to the next: 10400.</summary>
    public int VersionCode
    {
        get
        {
            int code = 0;
            string[] parts = Version.Split('.');
            for (int i = 0; i < 3; i++)
            {
                code = (code * 100) + (i < parts.Length && int.TryParse(parts[i], CultureInfo.InvariantCulture, out int part) ? part : 0);
            }

            return code;
        }
    }

    /// <summary>The user's language as the system names it ("zh-TW"); empty when it does not say.</summary>
    public string Language
    {
        get => language ??= ReadLanguage();
        set => language = value;
    }

    /// <summary>Whether there is a network at all.</summary>
    public bool IsOnline => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Whether a piece of the screen's side is cut out for a camera: a desktop's screen is whole.</summary>
    public bool HasNotch { get; set; }

    /// <summary>How the device is held: a desktop's screen always stands the same way.</summary>
    public DeviceOrientation Orientation { get; set; } = DeviceOrientation.LandscapeLeft;

    /// <summary>Opens a web page in the user's browser. Anything but a web address is refused: it could start programs.</summary>
    public bool OpenLink(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttps && uri.Scheme != Uri.UriSchemeHttp))
        {
            EngineLog.Warning($"\"{address}\" is no web address.");
            return false;
        }

        Host.Current?.OpenAddress(uri.AbsoluteUri);
        return true;
    }

    private static string ReadVersion()
    {
        string? text = Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        return text is null ? "1.0.0" : text.Split('+')[0];
    }

    private static unsafe string ReadLanguage()
    {
        try
        {
            int count;
            var locales = SDL_GetPreferredLocales(&count);
            if (locales == null)
            {
                return "";
            }

            string name = "";
            if (count > 0)
            {
                string first = Marshal.PtrToStringUTF8((nint)locales[0]->language) ?? "";
                string? country = Marshal.PtrToStringUTF8((nint)locales[0]->country);
                name = country is null ? first : $"{first}-{country}";
            }

            SDL_free((nint)locales);
            return name;
        }
        catch (Exception failure) when (failure is DllNotFoundException or EntryPointNotFoundException or BadImageFormatException)
        {
            return "";
        }
    }
}
