namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Dusmere.Engine;

/// <summary>
/// Asks the notice server three things at start-up, one after the other: the notices, the devices to which a compensation is
/// due, and what each compensation holds. An answer is taken whole or not at all, and one that fails ends the chain.
/// </summary>
public sealed partial class JsonDataManager : Singleton<JsonDataManager>
{
    private const string GameName = "Dusmere";
    private const string DefaultNotices = "StreamingAssets/NoticeDefault.json";
    private const string DeviceFile = "StreamingAssets/DeviceIDAndAward.json";

    public List<NoticeItem> noticeList { get; } = [];

    public List<AwardItem> PlayerDeviceList { get; } = [];

    public List<AwardTypeStruct> AwardTypeList { get; } = [];

    /// <summary>None without a server.</summary>
    public Uri? url => ServiceSettings.Current.NoticeAddress is { } server ? new Uri(server, "/api/ext/getJsonData") : null;

    public void Init()
    {
        if (CurrentNetStatus())
        {
            GetVersionData();
        }
        else
        {
            ReadDataNoticeDefault();
        }
    }

    /// <summary>Whether the server can be reached at all.</summary>
    public bool CurrentNetStatus() => url is { } server && (server.IsLoopback || Device.Current.IsOnline);

    private static NoticeItem ParseNotice(string name, string text)
    {
        if (name.Split('_') is not [var version, var headKey, ..])
        {
            throw new FormatException("A notice names no tab.");
        }

        Debug.Log("公告当前版本:" + version);
        return new NoticeItem(headKey, version, text);
    }

    /// <summary>The list reads "1001(5)|1002(1)".</summary>
    private static AwardTypeStruct ParseAwardType(string awardType, string list)
    {
        var items = new OrderedDictionary<string, int>();
        bool isList = list.Contains('|', StringComparison.Ordinal);
        bool isMalformed = !isList;
        foreach (string entry in isList ? list.Split('|') : [])
        {
            if (entry.Split('(') is [var id, var count, ..])
            {
                items[id] = int.Parse(count.Split(')')[0], CultureInfo.InvariantCulture);
            }
            else
            {
                isMalformed = true;
            }
        }

        if (isMalformed)
        {
            Debug.LogErrorFormat("奖励类型为{0}的奖励列表数据填写格式不正确！", awardType);
        }

        return new AwardTypeStruct(isList ? items : null, awardType);
    }

    private static void UseFile(string name, Action<string> use)
    {
        try
        {
            if (ServiceFolder.PathOf(name) is var file && File.Exists(file))
            {
                use(file);
            }
        }
        catch (Exception failure) when (ServiceFolder.IsDiskFailure(failure))
        {
            Debug.LogError(failure.Message);
        }
    }

    private void GetVersionData() => LoadDataHttp("公告", noticeList, ParseNotice, GetIdJsonData);

    private void GetIdJsonData() =>
        LoadDataHttp("奖励发放", PlayerDeviceList, static (name, awardType) => new AwardItem(name.Split('_')[0], awardType), GetTypeJsonData);

    private void GetTypeJsonData() => LoadDataHttp("奖励分类", AwardTypeList, ParseAwardType, WriteDeviceToJson);

    /// <summary>Every group is an object of texts; each of its members becomes one entry of the list.</summary>
    private void LoadDataHttp<T>(string group, List<T> list, Func<string, string, T> parse, Action next) =>
        WebRequests.Current.Post(url!, new JsonObject { ["gameName"] = GameName, ["groupName"] = group }, answer =>
        {
            if (answer.Body is null || !ForeignJson.TryRead(answer.Body, ReadAll, out var entries))
            {
                Debug.LogErrorFormat(
                    "The notice server's group {0} is of no use: {1}", group, answer.Body is null ? answer.Error : "wrong form");
                return;
            }

            Debug.Log("LoadFinished!");
            list.AddRange(entries);
            next();

            List<T> ReadAll(JsonElement reply) => [.. reply.EnumerateObject().Select(member => parse(member.Name, member.Value.Text()))];
        });

    private void ReadDataNoticeDefault() => UseFile(DefaultNotices, file =>
    {
        if (ForeignJson.TryRead(File.ReadAllText(file), static all => all.EnumerateArray().Select(Read).ToList(), out var notices))
        {
            noticeList.AddRange(notices);
        }
        else
        {
            Debug.LogError(DefaultNotices + " is no list of notices.");
        }

        static NoticeItem Read(JsonElement notice) =>
            new(notice.GetProperty("HeadKey").Text(), notice.GetProperty("Version").Text(), notice.GetProperty("Desc").Text());
    });

    /// <summary>Only for somebody who has laid that file there to look at the list.</summary>
    private void WriteDeviceToJson() => UseFile(DeviceFile, file =>
    {
        var entries = PlayerDeviceList.Select(static entry =>
            new JsonObject { ["DeviceId"] = entry.DeviceId, ["AwardType"] = entry.AwardType });
        var devices = new JsonArray([.. entries]);
        ServiceFolder.Replace(file, Encoding.UTF8.GetBytes(devices.ToJsonString()));
    });
}
