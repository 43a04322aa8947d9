/*
 * Offers a paused run its sound and speed settings, a step back and the ways out. OnStarted wires
 * the controls, while OnEnabled rereads the hero's counts and the guide's state whenever the panel
 * opens. IsInBattle picks battle or floor, both for the count shown and for the road that GoBack
 * takes. GoMainMenu asks before it reaches LeaveForMenu; PassGuide goes there directly.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>The pause of a run, part of the map's and of the battle's screen: sound, speed, and the ways back and out.</summary>
public sealed class UISettingsPanelInsideNew : Component, IInterfaceElement, IFrameHook
{
    /// <summary>The way back leads before the fight, not to the floor's start.</summary>
    public bool IsInBattle { get; set; }

    public Slider MusicSlider { get; set; } = null!;

    public Slider SoundSlider { get; set; } = null!;

    public Toggle BtnMusic { get; set; } = null!;

    public Toggle BtnSound { get; set; } = null!;

    public Toggle ToggleMute { get; set; } = null!;

    public Toggle ToggleSpeed { get; set; } = null!;

    public LocalizedText BackText { get; set; } = null!;

    public LocalizedText BackLeft { get; set; } = null!;

    /// <summary>The life that the hero would have there.</summary>
    public LocalizedText BackLife { get; set; } = null!;

    public Button MainMenuBtn { get; set; } = null!;

    public Button BtnGiveUp { get; set; } = null!;

    public Button BtnPassGuide { get; set; } = null!;

    /// <summary>Tells where the run will go on.</summary>
    private string StayHint =>
        !IsInBattle ? "UIToMainMenuHint"
            : BattleDataCenter.Instance.Fight.Over is null ? "UIToMainMenuFromFightHint"
            : "UIToMainMenuFromStoryHint";

    /// <summary>A challenge doesn't give back the revival of a fight that begins anew.</summary>
    private bool IsRevivalLost => IsInBattle && DataCenter.Instance.IsChanllengeMode()
        && PlayerData.Instance.Hero.resurgenceNum > BattleDataCenter.Instance.BattleInfo.PlayerBattleDataBattleIn?.resurgenceNum;

    private static bool IsGuiding => GuideManager.Instance.IsGuiding;

    public void HideThisWindow()
    {
        Veil.Lift(Object);
        Object.SetActive(false);
    }

    public void GoBack()
    {
        if (IsInBattle)
        {
            RestartBattle();
        }
        else
        {
            BackToThisFloor();
        }
    }

    public void RestartBattle()
    {
        // Without a map the fight stands alone, so there is no run to read back and the fight
        // itself is begun again.
        if (PlayerData.Instance.CurrentMap is null)
        {
            HideThisWindow();
            SingleFightEnd.Again();
        }
        else
        {
            // The panel closes only if ReadBeforeBattle returns true; otherwise it stays open for
            // another choice.
            Object.SetActive(!RunRoads.ReadBeforeBattle());
        }
    }

    public void BackToThisFloor()
    {
        // At least one return must be left. The count is checked before the question, so the
        // player isn't asked about something he can't do.
        if (PlayerData.Instance.Hero.BackThisFloorNum < 1)
        {
            RunStage.Tip("UINoChanceBackThisFloor");
        }
        else
        {
            RunAsking.AreYouSure(
                RunAsking.Text("UI05FloorSaveBtn"),
                RunAsking.Text("UIBackToFloorHint"),
                () => Object.SetActive(!RunRoads.BackToThisFloor()));
        }
    }

    public void GoMainMenu()
    {
        // Goes out before the question, so it is raised even if the player then answers no.
        EventCenter.instance.Raise(new BattleEvent_SaveData());
        // In a challenge, a resurgenceNum of 2 now against 1 on entering the battle adds the
        // second line; with no record of the entry the comparison is false and the line is left
        // out.
        string hint = RunAsking.Text(StayHint) + (IsRevivalLost ? "\n" + RunAsking.Text("UIRevivalStaysSpent") : "");
        RunAsking.AreYouSure(RunAsking.Text("UI05ConfirmText"), hint, LeaveForMenu);
    }

    public void GiveUp() => new DefeatPrompt(isGiveUp: true).Ask();

    public void PassGuide()
    {
        // The guide is jumped and the recorded data brought back before the flag falls, and
        // LeaveForMenu comes last because it puts the run aside.
        GuideManager.Instance.JumpGuide();
        GuideManager.Instance.BackRecordData();
        GuideManager.Instance.IsGuiding = false;
        LeaveForMenu();
    }

    public void OnFrame()
    {
        // The window check stands first, so Escape isn't taken here while a popup is showing.
        if (!PopupWindowManager.Instance.isAnyWindowShowing && Input.Current.Take(Key.Escape))
        {
            HideThisWindow();
        }
    }

    protected override void OnStarted()
    {
        UISetting.BindSounds(MusicSlider, BtnMusic, SoundSlider, BtnSound);
        // Either toggle can change whether everything is mute, so both lead to ShowMute.
        BtnMusic.Changed.Add(_ => ShowMute());
        BtnSound.Changed.Add(_ => ShowMute());
        ShowMute();
        ToggleMute.Changed.Add(OnMuteChanged);
        ToggleSpeed.Changed.Add(OnSpeedChanged);
    }

    protected override void OnEnabled()
    {
        var hero = PlayerData.Instance.heroData;
        // Missing hero data counts as no returns left.
        int left = (IsInBattle ? hero?.BackBeforeBattleNum : hero?.BackThisFloorNum) ?? 0;
        BackText.SetTextByKey(IsInBattle ? "UIBackToBeforeBattle" : "UI05FloorSaveBtn");
        BackLeft.SetTextByKey(left > 0 ? "UITimesLeft" : "UITimesUsedUp", left);
        // With none left, null hides the life tag; with 2 left it tells the life at the point of
        // return.
        BackLife.ShowLife(left > 0 ? RunRoads.LifeBefore(IsInBattle) : null);
        ToggleSpeed.SetSilently(BattleAnimData.IsFastChosen);
        BackText.Object.Parent!.SetActive(!IsGuiding);
        MainMenuBtn.Object.SetActive(!IsGuiding);
        // Giving up needs a run with a map, so a single fight doesn't offer it.
        BtnGiveUp.Object.SetActive(!IsGuiding && PlayerData.Instance.CurrentMap is not null);
        BtnPassGuide.Object.SetActive(IsGuiding);
    }

    private static void OnSpeedChanged(bool isOn)
    {
        Preferences.Current.SetInt(BattleAnimData.key_battleSpeed, isOn.ToInt());
        // The choice is stored first, then applied to the battle animation if there is one;
        // outside a battle only the preference changes.
        BattleAnimData.Instance.OrNone()?.InitBattleSpeed();
    }

    /// <summary>
    /// Mute is the reverse of both toggles: turning it on switches sound and music off, turning it
    /// off switches both on, even if only one was on before.
    /// </summary>
    private void OnMuteChanged(bool isOn) => BtnMusic.Value = BtnSound.Value = !isOn;

    /// <summary>
    /// Mute shows as on only if both are off. It is set silently because turning on music alone
    /// would otherwise run OnMuteChanged and turn on sound too.
    /// </summary>
    private void ShowMute() => ToggleMute.SetSilently(!BtnMusic.Value && !BtnSound.Value);

    private void LeaveForMenu()
    {
        HideThisWindow();
        RunRoads.PutAside(IsInBattle);
        LevelManager.Instance.LoadMainMenu(false);
    }
}
