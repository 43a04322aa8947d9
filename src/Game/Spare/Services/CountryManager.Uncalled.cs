namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

public sealed partial class CountryManager
{
    public static IReadOnlyList<string> ChineseProvinceList { get; } =
    [
        "北京市", "天津市", "河北省", "山西省", "内蒙古自治区", "辽宁省", "吉林省", "黑龙江省", "上海市", "江苏省", "浙江省", "安徽省",
        "福建省", "江西省", "山东省", "河南省", "湖北省", "湖南省", "广东省", "广西壮族自治区", "海南省", "四川省", "贵州省", "云南省",
        "重庆市", "西藏自治区", "陕西省", "甘肃省", "青海省", "宁夏回族自治区", "新疆维吾尔自治区", "香港特别行政区", "澳门特别行政区", "台湾省",
    ];

    /// <summary>Reads a location service's answer of the form <c>{"data":{"country_id":"CN"}}</c>.</summary>
    public bool IsChinaParaJson(string info) =>
        ForeignJson.TryRead(info, static place => place.GetProperty("data").GetProperty("country_id").Text(), out string? country)
        && country == "CN";

    /// <summary>Reads one of the form <c>var lo="湖北省", lc="武汉市"; ...</c>.</summary>
    public bool IsChinaParaList(string info) => info.Split(';', StringSplitOptions.RemoveEmptyEntries) is [var place, _]
        && place.Split(',') is [var province, _] && province.Split('=') is [_, [_, .. var name, _]] && ChineseProvinceList.Contains(name);
}
