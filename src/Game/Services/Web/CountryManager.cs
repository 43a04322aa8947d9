namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Net.NetworkInformation;
using System.Threading.Tasks;
using Dusmere.Engine;

/// <summary>Where the player is on the network: which market's rules apply, and how far away the notice server is.</summary>
public sealed partial class CountryManager : Singleton<CountryManager>
{
    private const int QuickEcho = 100;
    private const int Polls = 5;
    private const float PollTime = 0.1f;

    /// <summary>Every player counts as one of the home market: nobody is asked where an address lies.</summary>
    public bool IsChina => true;

    public bool CanConnectNoticeSever { get; private set; }

    /// <summary>Measures the way to a host and back in milliseconds; none when nothing comes back.</summary>
    public Func<string, Task<long?>> Echo { get; set; } = static host => Task.Run(() => SendEcho(host));

    public void ActionByCountry(Action? InChina = null, Action? InForeign = null) => (IsChina ? InChina : InForeign)?.Invoke();

    /// <summary>Gives up after half a second, and then tells nobody.</summary>
    public IEnumerator<Wait> CheckPing()
    {
        if (ServiceSettings.Current.NoticeAddress is not { } server)
        {
            yield break;
        }

        var echo = Echo(server.IdnHost);
        Debug.Log("开始尝试连接... : " + echo.IsCompleted);
        for (int poll = 0; poll < Polls && !echo.IsCompleted; poll++)
        {
            yield return Wait.Seconds(PollTime);
        }

        if (echo is not { IsCompletedSuccessfully: true, Result: { } time })
        {
            Debug.Log("连接失败 ... -1");
            yield break;
        }

        yield return Wait.Frame;
        Debug.Log("连接成功...延迟为：" + time);
        CanConnectNoticeSever = time < QuickEcho;
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.AfterCheckNoticeSever);
    }

    private static async Task<long?> SendEcho(string host)
    {
        try
        {
            using var ping = new Ping();
            return await ping.SendPingAsync(host).ConfigureAwait(false) is { Status: IPStatus.Success } reply ? reply.RoundtripTime : null;
        }
        catch (Exception failure) when (failure is PingException or PlatformNotSupportedException)
        {
            return null;
        }
    }
}
