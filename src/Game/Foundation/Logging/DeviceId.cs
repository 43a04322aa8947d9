namespace Dusmere.Game;

using System;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Dusmere.Engine;

/// <summary>
/// Tells this installation apart from others, for support. A random text made once: it says nothing about the computer.
/// </summary>
public static class DeviceId
{
    private const string Key = "deviceId";
    private const int UserIdLength = 15;

    public static string Current
    {
        get
        {
            var store = Preferences.Current;
            string id = store.GetString(Key);
            if (id.Length == 0)
            {
                id = Guid.NewGuid().ToString("N", CultureInfo.InvariantCulture);
                store.SetString(Key, id);
            }

            return id;
        }
    }

    /// <summary>A short form that players can read out.</summary>
    public static string GetChanelUserIdStr() => Md5(Current)[..UserIdLength];

    public static string Md5(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}
