/*
 * Opens the log window in a headless host and checks that its toggle drives both log switches and
 * that its button copies the user id to the clipboard.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Xunit;

public sealed class LogWindowTests
{
    [Fact]
    public void The_window_switches_the_log_and_copies_the_identifiers()
    {
        using var host = new HeadlessHost(new StartOptions());
        Templates.Current.AddClasses(typeof(LogWindow).Assembly);
        // Starting from off makes the effect of the toggle visible.
        Logger.Enable = false;
        var window = PopupWindowManager.Instance.showPopupWindow<LogWindow>()!;
        // One frame runs before the label of the window is read.
        host.Frame();
        Assert.Equal("日志开关", window.TextLogToggle!.Text);
        window.toggleLog!.Value = true;
        Assert.True(Logger.Enable);
        Assert.True(LogViewerExtern.Enable);

        window.BtnGetUserId!.Click.Invoke();
        Assert.Matches("^[0-9a-f]{15}$", host.Clipboard);
        Assert.Equal(DeviceId.GetChanelUserIdStr(), host.Clipboard);
        window.toggleLog.Value = false;
        Assert.False(LogViewerExtern.Enable);
    }
}
