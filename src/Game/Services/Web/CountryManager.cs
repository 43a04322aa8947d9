namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Net.NetworkInformation;
using System.Threading.Tasks;
using Dusmere.Engine;

/// <summary>Where the player is on the network: which market's rules apply, and how far away the notice server is.</summary>
public sealed class CountryManager : Singleton<CountryManager>
{
    private const int QuickEcho = 100;
    private const int Polls = 5;
    private const float PollTime = 0.1f;

    public static IReadOnlyList<string> ChineseProvinceList { get; } =
    [
        "北京市", "天津市", "河北省", "山西省", "内蒙古自治区", "辽宁省", "吉林省", "黑龙江省", "上海市", "江苏省", "浙江省", "安徽省",
        "福建省", "江西省", "山东省", "河南省", "湖北省", "湖南省", "广东省", "广西壮族自治区", "海南省", "四川省", "贵州省", "云南省",
        "重庆市", "西藏自治区", "陕西省", "甘肃省", "青海省", "宁夏回族自治区", "新疆维吾尔自治区", "香港特别行政区", "澳门特别行政区", "台湾省",
    ];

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

    /// <summary>Reads a location service's answer of the form <c>{"data":{"country_id":"CN"}}</c>.</summary>
    public bool IsChinaParaJson(string info) =>
        ForeignJson.TryRead(info, static place => place.GetProperty("data").GetProperty("country_id").Text(), out string? country)
        && country == "CN";

    /// <summary>Reads one of the form <c>var lo="湖北省", lc="武汉市"; ...</c>.</summary>
    public bool IsChinaParaList(string info) => info.Split(';', StringSplitOptions.RemoveEmptyEntries) is [var place, _]
        && place.Split(',') is [var province, _] && province.Split('=') is [_, [_, .. var name, _]] && ChineseProvinceList.Contains(name);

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
