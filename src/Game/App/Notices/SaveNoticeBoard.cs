namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>Tells the player of stored data that was found damaged or could not be written, as soon as it happens.</summary>
public sealed class SaveNoticeBoard : BehaviourSingleton<SaveNoticeBoard>
{
    private const float Interval = 1;

    private Timer? watch;

    /// <summary>Shows what has gathered, and from now on whatever comes. For the first screen on which a window stays open.</summary>
    public void Open()
    {
        watch ??= TimerManager.Instance.addDelayTimerf(Interval, Interval, static _ => Show(), this);
        Show();
    }

    /// <summary>Shows what has come since the last look; false when there is nothing, or no screen for it yet.</summary>
    public bool TellRest() => watch is not null && Show();

    private static bool Show()
    {
        var texts = LocalizationManager.Instance;
        var waiting = SaveNotices.Instance.Take();
        foreach (var notices in waiting.GroupBy(static notice => notice.Key))
        {
            var keys = notices.Select(static notice => notice.SubjectKey).OfType<string>();
            string subjects = string.Join('、', keys.Select(key => texts.GetString(key)));
            PopupWindowManager.Instance.ShowErrorWindow(TextForm.Fill(texts.GetString(notices.Key), subjects, DataFolder.Current));
        }

        return waiting.Length > 0;
    }
}
