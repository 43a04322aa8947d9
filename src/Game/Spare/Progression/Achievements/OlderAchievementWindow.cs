namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The monument's tablets, chosen by two toggles. It follows every completion and every payment, wherever they happen.</summary>
public abstract class OlderAchievementWindow : PopupWindow
{
    private List<AchiveData> entries = [];

    protected OlderAchievementWindow() => isOpaque = false;

    public Toggle togle_complete { get; set; } = null!;

    public Toggle togle_unComplete { get; set; } = null!;

    public RecycledGrid container_achiveContainer { get; set; } = null!;

    protected List<AchiveData> Chosen =>
        [.. togle_complete.Value ? Achievements.SortComplete() : [], .. togle_unComplete.Value ? Achievements.GetUnComplete() : []];

    private static AchievementManager Achievements => AchievementManager.Instance;

    public abstract void FreshUi();

    protected virtual void ExcuteTabChange() => FreshUi();

    protected void Show(IEnumerable<AchiveData> shown)
    {
        entries = [.. shown];
        container_achiveContainer.Show(entries.Count, (cell, place) => cell.Get<UIAchievementItem>()!.ShowItem(entries[place]));
    }

    protected override void OnStarted()
    {
        togle_complete.Changed.Add(_ => ExcuteTabChange());
        togle_unComplete.Changed.Add(_ => ExcuteTabChange());
        container_achiveContainer.Picked += Claim;
        this.Listen(DataChangeType.OnGetArchive, FreshUi);
        this.Listen(DataChangeType.OnGetAwardOfArchiveMent, FreshUi);
        ExcuteTabChange();
    }

    private void Claim(int place)
    {
        if (Achievements.TryClaim(entries[place]))
        {
            AudioManager.Shot("huodeliuxing");
        }
    }
}
