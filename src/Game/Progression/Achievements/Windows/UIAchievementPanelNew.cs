namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The monument: all achievements, those with a reward to take first. A click on such a one takes it.</summary>
[TemplatePath("PopWindow/UIAchievement")]
public sealed class UIAchievementPanelNew : PopupWindow
{
    /// <summary>A paid tablet stays for a moment, so that the second half of a double click doesn't meet another.</summary>
    private const float SortDelay = 1;

    private List<AchiveData> entries = [];
    private Timer? sorting;

    public UIAchievementPanelNew() => isOpaque = false;

    public RecycledGrid Container { get; set; } = null!;

    public LocalizedText TextCount { get; set; } = null!;

    /// <summary>Sparks that fly when meteors are paid, and embers for dark ones.</summary>
    public ParticleSystem EffectsXingChen { get; set; } = null!;

    public ParticleSystem EffectsXingHe { get; set; } = null!;

    private static AchievementManager Achievements => AchievementManager.Instance;

    public void FreshUi()
    {
        Achievements.SortUnComplete();
        entries = Achievements.AchieveItemSort();
        TextCount.SetTextByKey("UIAchievementsDone", entries.FindAll(AchiveExtern.IsComplete).Count, entries.Count);
        Container.Refill();
    }

    protected override void OnStarted()
    {
        FreshUi();
        Container.Show(entries.Count, (cell, place) => cell.Get<UIAchievementItem>()!.ShowItem(entries[place]));
        Container.Picked += Claim;
    }

    private void Claim(int place)
    {
        if (!Achievements.TryClaim(entries[place]))
        {
            return;
        }

        AudioManager.Shot("huodeliuxing");
        var effect = AchiveExtern.GetConfig(entries[place])!.darkMeteor < 1 ? EffectsXingChen : EffectsXingHe;
        effect.Object.Position = Container.Object.FindBelow($"Entry{place}")!.Need<Label>("Reward").Object.Position;
        effect.Play();
        Container.Refill();
        TimerManager.Instance.removeTimer(sorting);
        sorting = TimerManager.Instance.addDelayTimerf(SortDelay, _ => FreshUi(), this);
    }
}
