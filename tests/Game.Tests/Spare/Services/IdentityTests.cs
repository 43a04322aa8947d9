/*
 * These tests check how a player's identity is verified and what follows for his age level and
 * playing hours. WebPage plays the service: Query sends a request, page.Serve or page.Fail answers
 * it, and the callback counts successes in verified. The constructor points the settings at that
 * page after the field initialisers have started the game, and xUnit builds a new instance per
 * case, so counts and remembered answers do not leak between cases.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using Dusmere.Engine;
using Xunit;

public sealed class IdentityTests : IDisposable
{
    /// <summary>The example of the number's standard.</summary>
    private const string Number = "11010519491231002X";
    /// <summary>
    /// Holds the characters that separate parts of a query, so a request that forgot to escape them
    /// would fall apart when it is split again.
    /// </summary>
    private const string Name = "纸&人=#";
    private const string Yes = """{"Response":{"Result":"0"}}""";

    private readonly AccountGame game = new AccountGame().Start();
    private readonly WebPage page = new();
    /// <summary>
    /// Raised by the callback that Query passes on, whether the success comes from the service or
    /// from memory.
    /// </summary>
    private int verified;

    public IdentityTests()
    {
        ServiceSettings.Current.IdentityAddress = page.Address;
        ServiceSettings.Current.IdentitySecretId = "who";
        ServiceSettings.Current.IdentitySecretKey = "hush";
    }

    private static CertificationManager Identity => CertificationManager.Instance;

    public void Dispose()
    {
        page.Dispose();
        game.Dispose();
    }

    /// <summary>
    /// The 18-character form carries the full date and a check character, where a small x is as
    /// good as a large one. The 15-digit form has a two-digit year, so 491231 is read as 31
    /// December 1949. The refused rows have, in order, a wrong check character, 17 characters, an
    /// unknown province 10, a 30 February, and a sign that is no digit.
    /// </summary>
    [Theory]
    [InlineData(Number, true)]
    [InlineData("11010519491231002x", true)]
    [InlineData("110105491231002", true)]
    [InlineData("110105194912310021", false)]
    [InlineData("11010519491231002", false)]
    [InlineData("100105491231002", false)]
    [InlineData("110105490230002", false)]
    [InlineData("11010549123100-", false)]
    public void A_number_needs_its_length_province_date_and_check_character(string number, bool isWellFormed) =>
        Assert.Equal(isWellFormed ? new DateOnly(1949, 12, 31) : null, IdCardNumber.CheckIdCardFormat(number));

    [Fact]
    public void The_request_is_signed_as_typed_and_escaped_as_sent_and_nothing_of_it_is_kept()
    {
        Query();
        // Serve hands back the request it answered. The second word of its first line is the
        // target, and the query follows "/?".
        string query = page.Serve(Yes).Split(' ')[1]["/?".Length..];

        // Splitting comes before unescaping: the other way round, the & and = inside the name
        // would be taken for separators.
        var sent = query.Split('&')
            .Select(static pair => pair.Split('='))
            .ToDictionary(static pair => pair[0], static pair => Uri.UnescapeDataString(pair[1]));
        Assert.Equal("Action IdCard Language Name Nonce Region SecretId Signature Timestamp Token Version", string.Join(' ', sent.Keys));
        // The signature covers the raw name, not the escaped one, with the parameters in
        // alphabetical order and without Signature itself. The nonce differs from call to call and
        // is therefore taken from the request, while the timestamp can be written out because the
        // test clock stands still.
        string signed = $"GET{page.Address.Authority}/?Action=IdCardVerification&IdCard={Number}&Language=zh-CN&Name={Name}"
            + $"&Nonce={sent["Nonce"]}"
            + "&Region=region-1&SecretId=who&Timestamp=1772683200&Token=&Version=1";
        Assert.Equal(Convert.ToBase64String(HMACSHA1.HashData("hush"u8, Encoding.UTF8.GetBytes(signed))), sent["Signature"]);
        Assert.Equal((1, AgeLevel.Adult), (verified, Identity.NowAgeLevel));
        string kept = Encoding.UTF8.GetString(Convert.FromBase64String(Preferences.Current.GetString(PrefKeyCenter.KeyAccount)))
            + string.Concat(game.Lines);
        // The birth date is looked for rather than the whole number, so keeping just that part of
        // it would also be noticed.
        Assert.All([Name, "19491231", "hush", sent["Signature"]], secret => Assert.DoesNotContain(secret, kept, StringComparison.Ordinal));
    }

    /// <summary>
    /// Two queries cause one request in all rows, so refusals and unreadable answers are remembered
    /// too. Results "0" and "-5" both verify, and the callback then runs twice, once for the answer
    /// and once from memory.
    /// </summary>
    [Theory]
    [InlineData(Yes, 2)]
    [InlineData("""{"Response":{"Result":"-5"}}""", 2)]
    [InlineData("""{"Response":{"Result":"-1"}}""", 0)]
    [InlineData("""{"Response":{}}""", 0)]
    [InlineData("<html>", 0)]
    public void An_answer_is_remembered_for_its_pair(string answer, int times)
    {
        Query();
        page.Serve(answer);
        Query();

        Assert.Equal((times, times > 0, 1), (verified, Identity.HasVerify(), WebRequests.Current.Sent));
    }

    [Fact]
    public void A_service_that_fails_verifies_nobody_and_is_asked_again()
    {
        game.Expect("The identity service failed");
        // Garbage is left out because an unreadable answer is remembered, as the "<html>" row
        // shows, while the failures tried here must leave no history and let the next query go out
        // again.
        foreach (var failure in Enum.GetValues<WebPage.Failure>().Except([WebPage.Failure.Garbage]))
        {
            page.Fail(failure, Yes, Query);
        }

        Assert.Equal(0, verified);
        Assert.Empty(AccountGame.Account.AccountData.CertificationCheckHistory);
    }

    [Fact]
    public void Without_an_address_nobody_is_asked()
    {
        ServiceSettings.Current.IdentityAddress = null;
        Query();
        Assert.Equal((0, 0), (verified, WebRequests.Current.Sent));
    }

    /// <summary>
    /// The number's birth date is 31 December 1949. On 31 December 1967 he is 18, a day earlier
    /// still 17. On 30 December 1957 he is 7, and a year later 8, which moves him from Under8 to
    /// Under16.
    /// </summary>
    [Theory]
    [InlineData(1967, 12, 31, AgeLevel.Adult, AgeLevel.Adult)]
    [InlineData(1967, 12, 30, AgeLevel.Under18, AgeLevel.Adult)]
    [InlineData(1957, 12, 30, AgeLevel.Under8, AgeLevel.Under16)]
    public void The_age_is_that_of_the_day_of_the_check_and_grows_with_the_years(
        int year, int month, int day, AgeLevel then, AgeLevel aYearLater)
    {
        // One second past midnight at +8 hours is still the day before in UTC, so an age reckoned
        // by the UTC date would be a year short in the first row.
        game.Clock.Now = new DateTimeOffset(year, month, day, 0, 0, 1, TimeSpan.FromHours(8));
        (ServiceSettings.Current.IdentityAddress, ServiceSettings.Current.OlderIdentityAddress) = (null, page.Address);
        Query();
        Assert.Contains("Authorization: hmac id=\"who\"", page.Serve("""{"code":300}"""), StringComparison.Ordinal);
        Assert.Equal(then, Identity.NowAgeLevel);

        game.Clock.Now = game.Clock.Now.AddYears(1);
        // Init works the level out again from what was remembered. No second query is made, so the
        // change comes from the moved clock alone.
        Identity.Init();

        Assert.Equal(aYearLater, Identity.NowAgeLevel);
    }

    /// <summary>
    /// The lower bound belongs to the permitted hours and the upper does not: 8:00 is free, 22:00
    /// is limited.
    /// </summary>
    [Theory]
    [InlineData(7, 59, true)]
    [InlineData(8, 0, false)]
    [InlineData(21, 59, false)]
    [InlineData(22, 0, true)]
    public void A_minors_day_runs_from_eight_to_ten(int hour, int minute, bool isLimited)
    {
        game.Clock.Now = new DateTimeOffset(2026, 3, 5, hour, minute, 0, TimeSpan.FromHours(8));
        // The limit is judged by the network time, so that has to be refreshed after the clock is
        // moved and before the question is asked.
        NetworkTimeManager.Instance.RefreshNowNetTimeOpenStarShop();
        Assert.Equal(isLimited, AntiAddictionManager.Instance.IsLimitTime());
    }

    /// <summary>
    /// Sends the same name and number at each call, which is what lets a second call be answered
    /// from memory.
    /// </summary>
    private void Query() => Identity.Query(Name, Number, () => verified++);
}
