namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// What the two older choices of a hero share: a list of jobs by their kinds, a sheet about one of them, and the ways on.
/// </summary>
public abstract class OlderHeroPick : PopupWindow
{
    protected OlderHeroPick() => isOpaque = isHideSecene = false;

    public JobPickList containerJob { get; set; } = null!;

    public HeroSheet Sheet { get; set; } = null!;

    /// <summary>Runs when the player has left without a tale.</summary>
    public Action? OnReturn { get; set; }

    public HeroChoice Hero { get; private set; } = new(Job_Type.Warrior);

    /// <summary>Seconds before it shows, and seconds that it takes to.</summary>
    protected abstract (float Delay, float Fade) Entrance { get; }

    protected static PopupWindowManager Windows => PopupWindowManager.Instance;

    public void ShowStars() => Windows.showPopupWindow<UIUpgradeJobstar>()?.job = Hero.Type;

    public void ShowSurvivalSkills() => Windows.showPopupWindow<UISurvivalSkill>()?.SetInfo(Hero.Type);

    public void Unlock() => Hero.Unlock();

    public void ContinueGame() => Hero.Continue();

    public void SelectDifficulty()
    {
        Hero.MakeCurrent();
        Hero.CatchUpDifficulty();
        StepBackFor(Windows.showPopupWindow<UIDifficultyNew>());
    }

    public void Leave()
    {
        UICharactorDetail.Instance?.HideEntranceAndEffect();
        Hero.MakeCurrent();
        Close();
        OnReturn?.Invoke();
    }

    public override bool OnBackKey()
    {
        Leave();
        return true;
    }

    public void FreshUi()
    {
        JobDataExtern.RepairUnlock(Hero.Record);
        Sheet.Show(Hero);
        ShowOwnParts();
        UICharactorDetail.Instance?.SetJob(Hero.Type, true, true);
        containerJob.FreshChoseItem(Hero.Type);
    }

    protected override void OnStarted()
    {
        var sight = Object.GetOrAdd<AlphaGroup>();
        (sight.Alpha, sight.TakesPointer) = (0, false);
        sight.FadeTo(1, Entrance.Fade).SetDelay(Entrance.Delay).OnStart(() => sight.TakesPointer = true);
        foreach (var change in (DataChangeType[])
            [
                DataChangeType.OnJobStarChanged, DataChangeType.OnStartRuneChanged, DataChangeType.OnJobDataChanged,
                DataChangeType.OnDustCoinChanged, DataChangeType.OnSkinStampsChange,
            ])
        {
            this.Listen(change, FreshUi);
        }

        containerJob.init(OnEntry);
        Choose((Job_Type)AccountDataManager.Instance.AccountData.currentJob);
    }

    /// <summary>The buttons and texts in which the two windows differ.</summary>
    protected abstract void ShowOwnParts();

    /// <summary>The sheet makes room while that window is open.</summary>
    protected void StepBackFor(Window? window)
    {
        if (window is not null)
        {
            Sheet.Object.SetActive(false);
            window.windowCloseListener += () => Sheet.OrNone()?.Object.SetActive(true);
        }
    }

    protected virtual void OnEntry(Job_Type job) => Choose(job);

    private void Choose(Job_Type job)
    {
        EventCenter.instance.Raise(new EvtCloseSkin());
        Hero = new HeroChoice(job);
        FreshUi();
    }
}
