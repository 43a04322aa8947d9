namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Net.Http;
using System.Security.Cryptography;
using System.Text;

/// <summary>The signed questions to the two identity services, and how their answers read. Nothing here is ever logged.</summary>
public static class IdentityRequests
{
    /// <summary>The result of an answer that cannot be read.</summary>
    public const int Unreadable = -99;

    private static ServiceSettings Settings => ServiceSettings.Current;

    /// <summary>The question to the current service.</summary>
    public static HttpRequestMessage QueryFromSever2(Uri service, string name, string idCardNum)
    {
        List<(string Name, string Value)> parameters =
        [
            ("Action", "IdCardVerification"),
            ("IdCard", idCardNum),
            ("Language", "zh-CN"),
            ("Name", name),
            ("Nonce", RandomNumberGenerator.GetInt32(10000).ToString(CultureInfo.InvariantCulture)),
            ("Region", "region-1"),
            ("SecretId", Settings.IdentitySecretId),
            ("Timestamp", DeviceClock.Now.AddSeconds(0.5).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture)),
            ("Token", ""),
            ("Version", "1"),
        ];

        // The signature covers the values as typed. In the address each is escaped, so that no name can add a parameter.
        string signature = HMACSHA1Text($"GET{service.Authority}/?{Join(static value => value)}");
        parameters.Insert(parameters.FindIndex(static parameter => parameter.Name == "Timestamp"), ("Signature", signature));
        return new HttpRequestMessage(HttpMethod.Get, new Uri(service, "/?" + Join(Uri.EscapeDataString)));

        string Join(Func<string, string> write) =>
            string.Join('&', parameters.Select(parameter => $"{parameter.Name}={write(parameter.Value)}"));
    }

    /// <summary>The question to the older service.</summary>
    public static HttpRequestMessage QueryFromSever(Uri service, string name, string idCardNum)
    {
        string date = DeviceClock.Now.ToString("R", CultureInfo.InvariantCulture);
        string signature = HMACSHA1Text($"x-date: {date}\nx-source: market");
        var address = new Uri(service, $"/idcard?idcard={Uri.EscapeDataString(idCardNum)}&realname={Uri.EscapeDataString(name)}");
        var request = new HttpRequestMessage(HttpMethod.Get, address);
        request.Headers.Add("X-Source", "market");
        request.Headers.Add("X-Date", date);
        request.Headers.TryAddWithoutValidation(
            "Authorization",
            $"hmac id=\"{Settings.IdentitySecretId}\", algorithm=\"hmac-sha1\", "
                + $"headers=\"x-date x-source\", signature=\"{signature}\"");
        return request;
    }

    /// <summary>The current service's result.</summary>
    public static int ParaDataFromSever2(string json) => ForeignJson.TryRead(
        json,
        static answer => int.Parse(answer.GetProperty("Response").GetProperty("Result").Text(), CultureInfo.InvariantCulture),
        out int result) ? result : Unreadable;

    /// <summary>The older service's code; -1 when there is none.</summary>
    public static int ParaDataFromSever(string json) =>
        ForeignJson.TryRead(json, static answer => answer.GetProperty("code").GetInt32(), out int code) ? code : -1;

    private static string HMACSHA1Text(string text) =>
        Convert.ToBase64String(HMACSHA1.HashData(Encoding.UTF8.GetBytes(Settings.IdentitySecretKey), Encoding.UTF8.GetBytes(text)));
}
