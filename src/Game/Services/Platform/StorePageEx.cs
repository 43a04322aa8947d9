namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The game's pages in the store that the settings name; without one nothing opens.</summary>
public static partial class StorePageEx
{
    internal static void Open(Func<string, string> pathOfId)
    {
        if (ServiceSettings.Current is { StoreAddress: { } store } settings)
        {
            string link = new Uri(store, pathOfId(Uri.EscapeDataString(settings.StoreAppId))).AbsoluteUri;
            Debug.Log("尝试访问URL：" + link);
            Device.Current.OpenLink(link);
        }
    }
}
