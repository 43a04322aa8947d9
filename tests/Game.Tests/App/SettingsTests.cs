/*
 * Works the settings window as a player would and checks what follows for the sound, the account,
 * the language, the log and the list of makers. Every test begins in the camp with UISetting
 * already open, because the field starts the game and the constructor then taps BtnSet. A test
 * that closes the window has to open it again before it goes on.
 */
namespace Dusmere.Game.Tests.App;

using System;
using Dusmere.Engine;
using Dusmere.QellData;
using Xunit;

public sealed class SettingsTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.InCamp();

    public SettingsTests() => game.Play("tap BtnSet\nwait 0.5");

    public void Dispose() => game.Dispose();

    [Fact]
    public void Volumes_and_mutes_hold_at_once_and_are_kept_with_the_account()
    {
        // Music is pulled to the full and sound to nothing, then sound is muted as well. Escape
        // closes the window, and the account is read after that.
        game.Play("drag UISetting/Music/Volume 400 0\ndrag UISetting/Sound/Volume -400 0\ntap UISetting/Sound/Sounding\nkey Escape");
        var audio = AudioManager.Instance;
        var account = AccountDataManager.Instance.AccountData;
        Assert.Equal((1, false, true), (audio.BgmValue, audio.IsBgmMute, audio.IsSoundMute));
        Assert.Equal((1, 0, 1), (account.music, account.isMusicMute, account.isSountMute));

        // As the next start does.
        audio.Init();
        // Init takes the values back from what was kept, so a volume that had only been set in the
        // audio manager would be lost here.
        Assert.Equal((1, 0), (audio.BgmValue, audio.SoundValue));
        game.Play("tap BtnSet\nwait 0.5");
        Assert.True(PlayedGame.Shows("UISetting/Sound/Off") && PlayedGame.Shows("UISetting/Music/On"));
    }

    [Fact]
    public void Only_another_language_leads_back_to_the_menu()
    {
        // Choosing the language already in use only closes the windows: none is left and no clouds
        // are passing.
        game.Play("tap UISetting/BtnLanguage\ntap Languages/Chinese\nwait 0.5");
        Assert.Equal((0, false), (PlayedGame.Windows.Count, PassCloudManager.Instance.IsPassing));

        game.Play("tap BtnSet\nwait 0.5\ntap UISetting/BtnLanguage\ntap Languages/ChineseTraditional\nuntil UIMainMenu\nwait 2");
        Assert.Equal("翻開這一頁", PlayedGame.TextOf("UIMainMenu/BtnStart/Text"));
        // The language is kept as its number, under the same key that PlayedGame writes before a
        // start.
        Assert.Equal(41, Preferences.Current.GetInt("Language"));
        Assert.Equal(1, PlayedGame.Windows.Count);
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// The two rows enclose the time needed: 1.8 seconds are too short, 2.2 are enough.
    /// </summary>
    [Theory]
    [InlineData("1.8", false)]
    [InlineData("2.2", true)]
    public void The_owl_opens_the_log_when_held_long_enough(string seconds, bool opens)
    {
        game.Play($"hold UISetting/IconJian {seconds}\nwait 1");
        Assert.Equal(opens, PlayedGame.Shows("LogWindow"));
    }

    [Fact]
    public void The_makers_roll_by_themselves_and_rest_after_a_touch()
    {
        game.Play("tap UISetting/BtnAbout\nwait 3\ntap UIProducerInfoPanel/View");
        var column = InputScript.Find("UIProducerInfoPanel/Column")!.Rect!;
        float touched = column.AnchoredPosition.Y;
        game.Wait(1.8);
        // A place above 0 shows that the column had rolled before the touch; the same place 1.8
        // seconds later shows that it rests. After 16 more seconds it must have reached its end by
        // itself.
        Assert.True(touched > 0 && column.AnchoredPosition.Y == touched);
        game.Wait(16);
        Assert.Equal(column.Height - 640, column.AnchoredPosition.Y, tolerance: 1);
    }
}
