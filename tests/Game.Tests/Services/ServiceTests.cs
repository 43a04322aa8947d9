/*
 * Checks the small online services: network time, the holiday question, the settings file,
 * analytics and video rewards. Most tests run on a game whose clock stands at 5 March 2026, 04:00
 * GMT, so that dates in requests and answers are known beforehand. Where a server is needed, a
 * local page answers in its place, and analytics events go to a class that writes each call into a
 * list. Settings and services are put in place after the game is built but before the manager
 * under test is called.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.IO;
using System.Threading;
using Dusmere.Analytics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class ServiceTests
{
    /// <summary>
    /// Only an upper limit: the wait ends as soon as the condition holds, so a generous value costs
    /// time only when the test fails.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>
    /// The game's zone is eight hours ahead of GMT, so 16:00 on 30 November becomes midnight on 1
    /// December, and 17:00 on 29 February becomes 1:00 on 1 March. The results have no leading
    /// zeros. A day that does not exist, a missing weekday and an empty text all give null.
    /// </summary>
    [Theory]
    [InlineData("Tue, 15 Nov 1994 08:12:31 GMT", "1994-11-15 16:12:31")]
    [InlineData("Wed, 30 Nov 2022 16:00:00 GMT", "2022-12-1 0:0:0")]
    [InlineData("Sat, 31 Dec 2022 20:30:00 GMT", "2023-1-1 4:30:0")]
    [InlineData("Thu, 29 Feb 2024 17:00:00 GMT", "2024-3-1 1:0:0")]
    [InlineData("Thu, 31 Feb 2024 17:00:00 GMT", null)]
    [InlineData("15 Nov 1994 08:12:31 GMT", null)]
    [InlineData("", null)]
    public void A_web_date_is_read_in_the_games_time_zone(string text, string? expected)
    {
        using var game = new TestGame();
        game.Expect("获取网络时间异常");
        NetworkTimeManager.Instance.NowNetTimeOpenStarShop = text;
        Assert.Equal(expected, NetworkTimeManager.Instance.GetTimeInfo()?.ToDateTimeStr());
    }

    [Fact]
    public void Without_an_address_the_computers_clock_answers()
    {
        using var game = new AccountGame();
        Assert.Equal("Thu, 05 Mar 2026 04:00:00 GMT", NetworkTimeManager.Instance.GetNetDateTime());
    }

    [Fact]
    public void A_time_page_corrects_a_wrong_clock_without_holding_anyone_up()
    {
        using var game = new AccountGame();
        using var page = new WebPage();
        ServiceSettings.Current.NetworkTimeAddress = page.Address;

        // The first call starts the question to the page and returns the computer's time at once,
        // without waiting for the answer.
        Assert.Equal("Thu, 05 Mar 2026 04:00:00 GMT", NetworkTimeManager.Instance.GetNetDateTime());

        // A year that cannot be is no answer.
        page.Answer("", "Date: Fri, 31 Dec 9999 20:30:00 GMT\r\n");
        // Here success means that the wait runs out: for 200 milliseconds no answer may lose the
        // year 2026. Eight hours after the date sent would lie past the last one that DateTime can
        // hold.
        Assert.False(SpinWait.SpinUntil(
            static () => !NetworkTimeManager.Instance.GetNetDateTime().Contains("2026", StringComparison.Ordinal),
            200));

        // A new clock has no memory of the useless answer, so the call that follows asks the page
        // again.
        GameContext.Current.Set(new NetworkClock());
        NetworkTimeManager.Instance.GetNetDateTime();
        page.Answer("", "Date: Sat, 31 Dec 2033 20:30:00 GMT\r\n");
        Assert.True(SpinWait.SpinUntil(IsCorrected, Patience));
        // Moves the computer's clock on by a day. The corrected time must stay on 31 December, so
        // once it is known it does not follow changes of that clock.
        game.Clock.Now = game.Clock.Now.AddDays(1);
        Assert.True(IsCorrected());

        static bool IsCorrected() => NetworkTimeManager.Instance.GetNetDateTime().Contains("31 Dec 2033", StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("{\"day\":2}", true, true)]
    [InlineData("0", false, true)]
    [InlineData("closed", false, false)]
    public void The_holiday_service_is_asked_about_the_kept_date(string answer, bool isHoliday, bool goesOn)
    {
        using var game = new AccountGame();
        using var page = new WebPage();
        ServiceSettings.Current.HolidayAddress = page.Address;
        var time = NetworkTimeManager.Instance;
        // The date has to be kept first, because the holiday question is asked about it: 04:00 GMT
        // on 5 March is noon in the game's zone, hence d=20260305.
        time.NowNetTimeOpenStarShop = time.GetNetDateTime();
        bool wentOn = false;

        time.RefreshHolidayState(() => wentOn = true);
        Assert.StartsWith("GET /holiday/?d=20260305 HTTP/1.1", page.Serve(answer), StringComparison.Ordinal);
        // The date has already been asked about, so this refresh must not send a second request,
        // not even after an answer that could not be read.
        time.RefreshNowNetTimeOpenStarShop();

        Assert.Equal(1, WebRequests.Current.Sent);
        // An unreadable answer gives no holiday and does not call the continuation, whereas a
        // plain 0 gives no holiday but goes on.
        Assert.Equal((isHoliday, goesOn), (time.IsHoliday, wentOn));
    }

    /// <summary>
    /// One mistake voids the whole file: A1 is a sound id in the second and fourth cases, yet it
    /// comes out empty because the address beside it is refused.
    /// </summary>
    [Theory]
    [InlineData("""{ "NetworkTimeAddress": "https://time.example/", "AnalyticsAppId": "A1" }""", "https://time.example/", "A1")]
    [InlineData("""{ "NetworkTimeAddress": "file:///time", "AnalyticsAppId": "A1" }""", null, "")]
    [InlineData("""{ "AnalyticsAppId": 1 }""", null, "")]
    [InlineData("""{ "IdentityAddress": "http://id.example/", "AnalyticsAppId": "A1" }""", null, "")]
    [InlineData("{", null, "")]
    public void Settings_with_a_mistake_set_nothing(string json, string? address, string appId)
    {
        using var game = new TestGame();
        game.Expect("services.json cannot be read");
        var folder = Directory.CreateTempSubdirectory("settings");
        File.WriteAllText(Path.Combine(folder.FullName, "services.json"), json);

        var settings = ServiceSettings.Read(folder.FullName);

        // Deleted before the check, so a failing case leaves no folder behind.
        folder.Delete(recursive: true);
        Assert.Equal((address, appId), (settings.NetworkTimeAddress?.ToString(), settings.AnalyticsAppId));
    }

    [Fact]
    public void Without_a_key_nothing_is_reported()
    {
        var service = new Reports();
        using (new AccountGame())
        {
            GameContext.Current.Set<IAnalyticsService>(service);
            AnalyticsManager.Instance.Init();
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstStartLoading());
        }

        // Checked after the game has been disposed, so a report sent while it closes down would be
        // found as well.
        Assert.Empty(service.Sent);
    }

    [Fact]
    public void Steps_are_reported_at_chosen_counts_only()
    {
        using var game = new AccountGame();
        var service = new Reports();
        GameContext.Current.Set<IAnalyticsService>(service);
        ServiceSettings.Current.AnalyticsAppId = "A1";
        AnalyticsManager.Instance.Init();

        // Eleven events give three reports, at the counts 1, 3 and 10.
        for (int i = 0; i < 11; i++)
        {
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepBandageAdStart());
        }

        // Here the count comes with the event: 1 and 3 are reported, 2 and 7 are not, and the
        // second 3 must not be sent again.
        foreach (int kills in new[] { 1, 3, 2, 3, 7 })
        {
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepDefeat(Job_Type.Warrior, 0, isBoss: false, kills));
        }

        // This event is no step and is sent each time it is raised. The list below expects its
        // itemID as -1, although 5 is passed in here.
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsParamsUpgradeAward(5, isJump: true));

        Assert.Equal(
            [
                "start A1", "account device",
                "NewAnalyticsStepBandageAdStart1ths", "NewAnalyticsStepBandageAdStart3ths", "NewAnalyticsStepBandageAdStart10ths",
                "NewAnalyticsStepDefeatWarriorSweetTaleMonster1ths", "NewAnalyticsStepDefeatWarriorSweetTaleMonster3ths",
                "AnalyticsParamsUpgradeAwards -1 True",
            ],
            service.Sent);
    }

    [Fact]
    public void What_a_video_would_pay_is_granted_at_once()
    {
        using var game = new AccountGame().Start();
        int granted = 0;
        AdSdkManager.Instance.OnSuccessWatch = () => granted++;

        AdSdkManager.Instance.PlayAd(AdType.RewardVideo);
        // Played a second time without setting the callback again: it must have been used up by
        // the first, so the reward stays at one.
        AdSdkManager.Instance.PlayAd(AdType.RewardVideo);

        Assert.Equal(1, granted);
    }

    private sealed class Reports : IAnalyticsService
    {
        public List<string> Sent { get; } = [];

        public string DeviceId => "device";

        public void Start(string appId, string channel) => Sent.Add("start " + appId);

        public void SetAnonymousAccount(string accountId) => Sent.Add("account " + accountId);

        public void Stop() => Sent.Add("stop");

        /// <summary>
        /// Adds the item and the jump only for events that carry isJump. The others are listed by
        /// name alone, which keeps the expected list short and still shows the order of the calls.
        /// </summary>
        public void SendEvent(string eventId, IReadOnlyDictionary<string, object> parameters) => Sent.Add(
            parameters.TryGetValue("isJump", out object? isJump) ? $"{eventId} {parameters["itemID"]} {isJump}" : eventId);

        public void SendPurchase(string item, int number, double price) => Sent.Add(item);

        public void SendUse(string item, int number) => Sent.Add(item);
    }
}
