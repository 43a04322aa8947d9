namespace Dusmere.Operation;

using System;
using Dusmere.Game;

/// <summary>
/// Tells the operations partner that a player has come. Without a partner in the settings nothing is sent and nobody called back.
/// </summary>
public sealed class PelqData : Singleton<PelqData>
{
    private const string UrlRegist = "/sdk/externalData/registerData.do";
    private const string UrlLogin = "/sdk/externalData/loginData.do";

    private static ServiceSettings Settings => ServiceSettings.Current;

    /// <summary>Nothing waits for either answer.</summary>
    public void Init() => Regist(
        static isTaken => Debug.Log("#Pelq# regist " + isTaken),
        () => Login(static isTaken => Debug.Log("#Pelq# login " + isTaken)));

    public void Regist(Action<bool> onReply, Action? onAfterReply) => Report(UrlRegist, isTaken =>
    {
        onReply(isTaken);
        onAfterReply?.Invoke();
    });

    public void Login(Action<bool> onReply) => Report(UrlLogin, onReply);

    public string Sign() => DeviceId.Md5(Settings.PartnerGameId + Settings.PartnerGameKey);

    public string GetParaString(string key, string value) => $"&{key}={Uri.EscapeDataString(value)}";

    public string GetIdentifierParaStr() => GetParaString("imei", DeviceId.Current);

    private void Report(string path, Action<bool> onReply)
    {
        if (Settings.PartnerAddress is { } partner)
        {
            string form = GetParaString("gameId", Settings.PartnerGameId) + GetParaString("userId", DeviceId.GetChanelUserIdStr())
                + GetIdentifierParaStr() + GetParaString("sign", Sign());
            WebRequests.Current.Post(
                new Uri(partner, path),
                form[1..],
                "application/x-www-form-urlencoded",
                answer => onReply(answer.Body is not null));
        }
    }
}
