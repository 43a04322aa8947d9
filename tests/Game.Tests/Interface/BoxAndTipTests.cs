/*
 * Plays question boxes, tips and translated texts in a running game and checks both what the
 * screen shows and which callbacks arrive. Every test gets its own instance, so the game is
 * freshly started, has run for 1.5 seconds and `calls` is empty. A test opens something through
 * the window or tip manager, lets game time pass with `game.Wait`, and then reads the screen by
 * object name. The callbacks write into `calls`, so its contents tell how often and in what order
 * they came.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.Game.Tests.App;
using Dusmere.QellData;
using Xunit;

public sealed class BoxAndTipTests : IDisposable
{
    private readonly PlayedGame game = new("Campsite_new");
    private readonly List<string> calls = [];

    public BoxAndTipTests() => game.Wait(1.5);

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("tap BtnOK", "yes 0")]
    [InlineData("tap BtnNo", "no 0")]
    [InlineData("key Escape", "no 0")]
    public void A_question_closes_and_then_answers_once(string play, string answer)
    {
        // Each answer notes how many windows are open when it runs. "yes 0" therefore also proves
        // that the box had left the stack before its callback was called.
        Windows.ShowTwoButtonTipPro("?", "", "+", "-", () => calls.Add($"yes {Windows.Count}"), () => calls.Add($"no {Windows.Count}"));
        game.Wait(0.3);
        // Fetched while the box is still open, so that the button can be clicked once more after
        // closing. That late click must not add a second answer.
        var late = InputScript.Find("BtnOK")!.Get<Button>()!;
        game.Play(play);
        late.Click.Invoke();
        Assert.Equal([answer], calls);
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData("", true)]
    public void Only_an_absent_caption_hides_its_button(string? no, bool isShown)
    {
        Windows.showPopupWindow<UITwoButtonTipWndProOutside>()!.showMessage("?", "", "+", no, null, null);
        game.Wait(0.3);
        Assert.Equal(isShown, PlayedGame.Shows("BtnNo"));
        // A lone OK button stands in the middle of the screen, and beside a second button it moves
        // to the right. The 1 allows for rounding.
        Assert.Equal(isShown, InputScript.PlaceOf(InputScript.Find("BtnOK")!)!.Value.X > (Screen.Current.Width / 2) + 1);
    }

    [Fact]
    public void A_tip_replaces_one_of_another_kind_and_the_old_one_cannot_close_it()
    {
        var wait = Windows.showTipsWindow<UIWait>()!;
        wait.Register();
        Assert.True(Windows.IsBackKeyBlocked);
        Windows.ShowTip("here", () => calls.Add("gone"), autoDisappear: true);
        EventCenter.instance.Raise(new UIEventCloseWaitingPop());
        wait.Close();
        // The tip must outlast both attempts of the replaced window to close, the event and the
        // direct call. It is still there after 2.9 seconds, and its callback has come once by 3.1.
        game.Wait(2.9);
        Assert.Equal("here", PlayedGame.TextOf("UIPopupTipsWindow/Text"));
        Assert.False(Windows.IsBackKeyBlocked);
        game.Wait(0.2);
        Assert.Equal(["gone"], calls);
    }

    [Theory]
    [InlineData(DataChangeType.OnGetCardTips, 3, false)]
    [InlineData(DataChangeType.OnLossCardTip, 3, false)]
    [InlineData(DataChangeType.OnUpgradeCardTip, 3, false)]
    [InlineData(DataChangeType.OnLossCardTip, 0, false)]
    [InlineData(DataChangeType.OnGetCardTips, 1, true)]
    public void However_a_queued_tip_ends_each_of_the_next_ones_is_seen(DataChangeType first, int cards, bool isReplaced)
    {
        DataChangeBroadcast.Instance.RaiseEvent(first, Enumerable.Repeat(SampleCards.Wordy.id, cards).ToList());
        AchiveData[] later = [new() { id = 201 }, new() { id = 202 }];
        Array.ForEach(later, static entry => TipWindowManager.Instance.PushTip<AchiveQueneWindow>(entry));
        game.Wait(1);
        Assert.True(PlayedGame.Shows("CardQueneWindow"));
        if (isReplaced)
        {
            Windows.ShowTipStr("in between");
        }

        // Samples the screen each tenth of a second for ten seconds. A tip seen for about 2.5
        // seconds gives some 25 hits, so one that is skipped, cut short or shown twice falls
        // outside 24 to 27.
        for (int i = 0; i < 100; i++)
        {
            game.Wait(0.1);
            calls.Add(PlayedGame.TextOf("AchiveQueneWindow/Text") ?? "");
        }

        Assert.All(later, entry => Assert.InRange(calls.Count(text => text.Contains(AchiveExtern.GetName(entry))), 24, 27));
        Assert.Null(TipWindowManager.Instance.current);
    }

    [Fact]
    public void A_text_keeps_its_arguments_in_the_other_language_and_survives_a_stray_brace()
    {
        var text = new SceneObject("Text").Add<LocalizedText>();
        text.SetTextByKey("GetCardNum", 3);
        LocalizationManager.Instance.SetLan(SystemLanguage.ChineseTraditional);
        // The number 3 is not handed over again, so the label has to keep its key and arguments to
        // build the new text.
        EventCenter.instance.Raise(new LanguageResetEvent());
        Assert.Equal("得到3張牌", text.Text);

        // The lone brace makes this an invalid format. The label then shows the pattern unfilled,
        // and one fault is recorded instead of an exception reaching the caller.
        LocalizationManager.Instance.Dict["broken"] = "{0} {";
        text.SetTextByKey("broken", 3);
        Assert.Equal("{0} {", text.Text);
        Assert.Single(game.Faults);
        game.Expect("cannot be filled");
    }
}
