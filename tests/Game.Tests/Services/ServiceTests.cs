namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using Dusmere.Analytics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class ServiceTests
{
    [Theory]
    [InlineData("Tue, 15 Nov 1994 08:12:31 GMT", "1994-11-15 16:12:31")]
    [InlineData("Wed, 30 Nov 2022 16:00:00 GMT", "2022-12-1 0:0:0")]
    [InlineData("Sat, 31 Dec 2022 20:30:00 GMT", "2023-1-1 4:30:0")]
    [InlineData("Thu, 29 Feb 2024 17:00:00 GMT", "2024-3-1 1:0:0")]
    [InlineData("Thu, 31 Feb 2024 17:00:00 GMT", null)]
    [InlineData("15 Nov 1994 08:12:31 GMT", null)]
    [InlineData("", null)]
    public void AWebDateIsReadInTheGamesTimeZone(string text, string? expected)
    {
        using var game = new TestGame();
        NetworkTimeManager.Instance.NowNetTimeOpenStarShop = text;
        Assert.Equal(expected, NetworkTimeManager.Instance.GetTimeInfo()?.ToDateTimeStr());
    }

    [Fact]
    public void WithoutAnAddressTheComputersClockAnswers()
    {
        using var game = new AccountGame();
        Assert.Equal("Thu, 05 Mar 2026 04:00:00 GMT", NetworkTimeManager.Instance.GetNetDateTime());
    }

    [Fact]
    public void ATimePageCorrectsAWrongClockWithoutHoldingAnyoneUp()
    {
        using var game = new AccountGame();
        using var page = new TcpListener(IPAddress.Loopback, 0);
        page.Start();
        GameContext.Current.Get<ServiceSettings>().NetworkTimeAddress = new Uri("http://" + page.LocalEndpoint);

        Assert.Equal("Thu, 05 Mar 2026 04:00:00 GMT", NetworkTimeManager.Instance.GetNetDateTime());

        using (var visitor = page.AcceptTcpClient())
        {
            visitor.GetStream().ReadExactly(new byte[4]);
            visitor.GetStream().Write("HTTP/1.1 200 OK\r\nDate: Sat, 31 Dec 2033 20:30:00 GMT\r\nContent-Length: 0\r\n\r\n"u8);
            Assert.True(SpinWait.SpinUntil(
                () => NetworkTimeManager.Instance.GetNetDateTime().Contains("2033", StringComparison.Ordinal),
                TimeSpan.FromSeconds(30)));
        }
    }

    [Fact]
    public void StepsAreReportedAtChosenCountsOnly()
    {
        using var game = new AccountGame();
        var service = new Reports();
        GameContext.Current.Set<IAnalyticsService>(service);
        AnalyticsManager.Instance.Init();

        for (int i = 0; i < 11; i++)
        {
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepBandageAdStart());
        }

        foreach (int kills in new[] { 1, 3, 2, 3, 7 })
        {
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepDefeat(Job_Type.Warrior, 0, isBoss: false, kills));
        }

        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsParamsUpgradeAward(5, isJump: true));

        Assert.Equal(
            [
                "NewAnalyticsStepBandageAdStart1ths", "NewAnalyticsStepBandageAdStart3ths", "NewAnalyticsStepBandageAdStart10ths",
                "NewAnalyticsStepDefeatWarriorSweetTaleMonster1ths", "NewAnalyticsStepDefeatWarriorSweetTaleMonster3ths",
                "AnalyticsParamsUpgradeAwards -1 True",
            ],
            service.Sent);
    }

    [Fact]
    public void WhatAVideoWouldPayIsGrantedAtOnce()
    {
        using var game = new AccountGame().Start();
        int granted = 0;
        AdSdkManager.Instance.OnSuccessWatch = () => granted++;

        AdSdkManager.Instance.PlayAd(AdType.RewardVideo);
        AdSdkManager.Instance.PlayAd(AdType.RewardVideo);

        Assert.Equal(1, granted);
    }

    private sealed class Reports : IAnalyticsService
    {
        public List<string> Sent { get; } = [];

        public void SendEvent(string eventId, IReadOnlyDictionary<string, object> parameters) => Sent.Add(
            parameters.TryGetValue("isJump", out object? isJump) ? $"{eventId} {parameters["itemID"]} {isJump}" : eventId);

        public void SendPurchase(string item, int number, double price) => Sent.Add(item);

        public void SendUse(string item, int number) => Sent.Add(item);
    }
}
