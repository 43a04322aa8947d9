/*
 * Checks gift codes, the notice server, its compensation and the partner's calls against a local
 * web page that plays the server. Start writes the page's address into one chosen setting; the
 * game then sends its requests, and page.Serve answers them one at a time, in the order in which
 * they were sent, and returns the request's text for checking. The answers are given by the tests,
 * so a window can be closed or a code repeated while a request is still open. Sparks, tips and the
 * list of used codes show what was granted.
 */
namespace Dusmere.Game.Tests;

using System;
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Xunit;

public sealed class GiftAndNoticeTests : IDisposable
{
    /// <summary>Twice the shop's five sparks.</summary>
    private const string TenSparks = """[{"product":"shop2","count":2}]""";

    private readonly string folder = Directory.CreateTempSubdirectory("services").FullName;
    private readonly WebPage page = new();

    /// <summary>
    /// Gifts are measured by this balance; one piece of shop2 adds five.
    /// </summary>
    private static int Sparks => ServicesGame.Account.CommonMeteor;

    private static ULVManager Codes => ULVManager.Instance;

    public void Dispose()
    {
        page.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Without_a_setting_no_request_is_made_from_the_start_to_a_gift_code()
    {
        using var game = PlayedGame.InCamp();
        // The echo throws when it is used, and the check must end at its first step, so neither an
        // echo nor a wait may come before the setting is looked at.
        CountryManager.Instance.Echo = static _ => throw new InvalidOperationException("an echo was sent");
        Assert.False(CountryManager.Instance.CheckPing().MoveNext());

        game.Play("tap BtnCDK\nwait 0.5\ntap InputText\ntype OWL\ntap BtnConfirm\nwait 0.2");

        Assert.Equal(0, WebRequests.Current.Sent);
        Assert.Contains(
            GameLoop.Current.Scenes.FindAll<Label>(),
            static label => label.Text == LocalizationManager.Instance.GetString("UIADF"));
    }

    [Fact]
    public void A_gift_code_pays_once_also_when_its_window_is_gone_before_the_answer()
    {
        using (var game = Start("GiftCodeAddress", "Campsite_new"))
        {
            // The first confirmation has no text and must send nothing; the second sends the code;
            // the third comes while the answer is open and must not send it again. The quotation
            // mark in the code shows that it is escaped in the JSON body.
            game.Play("tap BtnCDK\nwait 0.5\ntap BtnConfirm\ntap InputText\ntype 猫头鹰\"\ntap BtnConfirm\n"
                + "wait 0.5\ntap BtnConfirm\ntap UICdkInput/BtnClose\nwait 1");
            Assert.EndsWith($$"""{"code":"猫头鹰\"","deviceId":"{{DeviceId.Current}}"}""", page.Serve(TenSparks), StringComparison.Ordinal);
            // Ten sparks for two pieces of five, and one request for three taps. The window is
            // already closed when the answer arrives, so the grant must not depend on it.
            Assert.Equal((10, 1), (Sparks, WebRequests.Current.Sent));
            game.Play("wait 0.5");
            Assert.NotNull(PopupWindowManager.Instance.GetTopWindow());
        }

        // The same folder makes this a restart. The used code must be refused from the save, with
        // no request sent, and so must a code with a bar in it.
        using var later = Start("GiftCodeAddress");
        Codes.Check("猫头鹰\"");
        Codes.Check("A|B");
        Assert.Equal((10, 0), (Sparks, WebRequests.Current.Sent));
        Assert.Equal(["UITipCDKExchangeFial", "UITipCDKExchangeFial"], later.Tips);
    }

    [Fact]
    public void Many_pieces_of_one_gift_are_shown_in_one_window()
    {
        using var game = Start("GiftCodeAddress", "Campsite_new");
        game.Play("tap BtnCDK\nwait 0.5\ntap UICdkInput/BtnClose");
        Codes.Check("OWL");
        // The pieces of both entries add up: 99 and 1 make 100, worth 500 sparks, and a single tap
        // on OK must leave no window behind.
        page.Serve("""[{"product":"shop2","count":99},{"product":"shop2","count":1}]""");
        game.Play("wait 1");

        Assert.Equal(500, Sparks);
        Assert.Contains("共100份", PlayedGame.TextOf("NewBuyShopItemPanle/Name"), StringComparison.Ordinal);
        game.Play("tap BtnOK\nwait 1");
        Assert.Null(PopupWindowManager.Instance.GetTopWindow());
    }

    [Fact]
    public void An_answer_that_is_not_in_order_grants_nothing_and_leaves_the_code_unused()
    {
        using var game = Start("GiftCodeAddress");
        game.Expect("cdk查询失败");
        foreach (string body in new[] { "[]", "{}", "[1]", "null" })
        {
            Codes.Check("OWL");
            page.Serve(body);
        }

        // Each kind of failure is tried with a body that would pay ten sparks if it were believed.
        foreach (var failure in Enum.GetValues<WebPage.Failure>())
        {
            page.Fail(failure, TenSparks, static () => Codes.Check("OWL"));
        }

        // IsWait must be false again, or no further code could be tried after a failed answer.
        Assert.Equal((0, false), (Sparks, Codes.IsWait));
        Assert.Empty(Codes.GetCodeHasQuery());
        // Four of the nine tips come from the bodies above and the others from the values of
        // WebPage.Failure, so a value added there changes this number.
        Assert.Equal(Enumerable.Repeat("UITipCDKExchangeFial", 9), game.Tips);
    }

    [Fact]
    public void Gifts_with_impossible_counts_or_unknown_products_are_passed_over()
    {
        using var game = Start("GiftCodeAddress");
        game.Expect("A gift's count");
        Codes.Check("OWL");

        // Only the entry with a count of 1 pays, which makes 5 sparks. A count of 100 in one entry
        // is already refused, while 99 passes in the test of many pieces. The properties are
        // called a and b here, so their names do not decide.
        page.Serve("""
            [{"a":"shop2","b":2000000000},{"a":"shop2","b":-1},{"a":"shop2","b":"3"},{"a":"shop2","b":1e99},{"a":"none","b":1},
             {"a":"shop2","b":1},{"a":"shop2","b":100}]
            """);

        Assert.Equal(5, Sparks);
        // A code counts as used as soon as one of its gifts was good, even if others were passed
        // over.
        Assert.Equal(["OWL"], Codes.GetCodeHasQuery());
    }

    [Fact]
    public void The_servers_notice_is_shown_and_its_compensation_granted_once_at_the_menu()
    {
        using var game = Start("NoticeAddress");
        game.Expect("奖励类型为Broken");
        string version = Device.Current.Version;

        // The first of three requests made by the start asks for the notices. Only keys that begin
        // with the running version count, so the text for 0.0.1 is ignored.
        string request = page.Serve($$"""{"{{version}}_DescNotice(CN)":"今晚,<size=0>加演","0.0.1_DescFix(CN)":"旧的"}""");
        Assert.StartsWith("POST /api/ext/getJsonData ", request, StringComparison.Ordinal);
        Assert.EndsWith("""{"gameName":"Dusmere","groupName":"公告"}""", request, StringComparison.Ordinal);
        // The second answer names the awards of each device. The numbered keys let one device have
        // several, and Sorry is listed twice to show that it is still granted once.
        page.Serve(
            $$"""{"{{DeviceId.Current}}":"Sorry","{{DeviceId.Current}}_2":"Sorry","{{DeviceId.Current}}_3":"Broken","other":"Rich"}""");
        // The third answer says what each award holds. Broken must be refused without harm to
        // Sorry, and Rich belongs to another device.
        page.Serve("""{"Sorry":"2(5)|7(1)","Broken":"2(1)","Rich":"7(1)|2(1)"}""");
        // The menu is opened twice because awards are granted there; the second visit must add
        // nothing.
        for (int visit = 0; visit < 2; visit++)
        {
            PopupWindowManager.Instance.showPopupWindow<UIMainMenu>();
            game.Play("wait 1.2\ntap UIMainMenu/BtnStart");
        }

        Assert.Equal(["今晚,<size=0>加演", "", "", ""], VersionNotice.GetTexts());
        Assert.Equal(25, Sparks);
        Assert.Equal(["Sorry"], ServicesGame.Account.AwardList);
    }

    [Fact]
    public void A_notice_server_that_fails_grants_nothing()
    {
        using var game = Start("NoticeAddress");
        game.Expect("The notice server's group");
        page.Serve("{}");
        page.Serve($$"""{"{{DeviceId.Current}}":"Sorry"}""");
        // The count in Other cannot be read, and this must also stop Sorry, which is well formed
        // and meant for this device.
        page.Serve("""{"Sorry":"2(1)|7(1)","Other":"2(many)|7(1)"}""");
        foreach (var failure in Enum.GetValues<WebPage.Failure>())
        {
            page.Fail(failure, $$"""{"{{Device.Current.Version}}_DescNotice(CN)":"x"}""", JsonDataManager.Instance.Init);
        }

        // Granting is asked for directly, so the zero below means that no award was left to grant,
        // not that nobody tried.
        AwardManager.Instance.PropAward();

        Assert.Equal((0, 0), (Sparks, WebRequests.Current.Pending));
        Assert.Equal(LocalizationManager.Instance.GetString("DescNotice"), VersionNotice.GetTexts()[0]);
    }

    [Fact]
    public void The_notice_pays_once_and_only_who_has_read_its_first_tab_to_the_end()
    {
        using var game = new ServicesGame(folder);
        for (int opening = 0; opening < 2; opening++)
        {
            PopupWindowManager.Instance.showPopupWindow<UINoticePanel>();
            game.Play("wait 0.5\ntap Toggle2\nwait 0.5\ntap BtnConfirm\ntap Toggle1\nwait 0.5\ntap BtnConfirm");
            // Opening is also the expected number of keys: 0 before the first payment, 1 at the
            // second visit. Confirming after merely switching tabs must not pay.
            Assert.Equal(opening, ServicesGame.Account.KeyNum);
            // Scrolling the first tab to its end is what makes this confirmation pay and close the
            // window; at the second opening it only closes it.
            game.Play("wheel UINoticePanel/List -30\nwait 0.5\ntap BtnConfirm\ngone UINoticePanel 1");
        }

        Assert.Equal(1, ServicesGame.Account.KeyNum);
    }

    [Fact]
    public void A_partner_hears_of_the_registration_and_then_of_the_login()
    {
        using var game = Start("PartnerAddress");
        Assert.StartsWith("POST /sdk/externalData/registerData.do ", page.Serve(""), StringComparison.Ordinal);
        // The option (?s) lets the dot match line breaks, so the pattern reaches from the request
        // line across the headers to the end of the body.
        Assert.Matches("(?s)^POST /sdk/externalData/loginData.do .*&sign=cfcd208495d565ef66e7dff9f98764da$", page.Serve(""));
    }

    [Theory]
    [InlineData(99L, true, 1)]
    [InlineData(100L, false, 1)]
    [InlineData(null, false, 0)]
    public void The_notice_servers_echo_is_told_unless_it_stays_away(long? time, bool isNear, int told)
    {
        using var game = new AccountGame();
        ServiceSettings.Current.NoticeAddress = page.Address;
        // With no time given, the echo is a task that never completes, which stands for a server
        // that does not answer.
        CountryManager.Instance.Echo = _ => time is null ? new TaskCompletionSource<long?>().Task : Task.FromResult(time);
        int heard = 0;
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.AfterCheckNoticeSever, (_, _) => heard++);

        // Steps the coroutine by hand until it ends. With the echo that never completes, the loop
        // ends only if the check gives up by itself.
        for (var check = CountryManager.Instance.CheckPing(); check.MoveNext();)
        {
        }

        // The border lies between the cases: 99 counts as near and 100 does not, but both are
        // broadcast. Only a missing answer is not.
        Assert.Equal((isNear, told), (CountryManager.Instance.CanConnectNoticeSever, heard));
    }

    private ServicesGame Start(string setting, string scene = "EmptyScene") =>
        new(folder, $$"""{ "{{setting}}": "{{page.Address}}" }""", scene);
}
