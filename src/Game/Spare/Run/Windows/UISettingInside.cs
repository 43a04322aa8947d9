/*
 * Offers sound controls and the ways out of a run: to the main menu, to the start of the floor or
 * to before the battle. IsInBattle is read when the window starts, to pick the buttons, and again
 * on leaving for the main menu. Each action closes the window first and only then hands over to
 * the code that changes the run.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

/// <summary>The pause as a window of its own. Its ways back are not counted, and developers find three shortcuts in it.</summary>
[TemplatePath("Zhucaidan/SettingsPanelInside")]
public sealed class UISettingInside : PopupWindow
{
    public UISettingInside() => isOpaque = isHideSecene = isHideMainUI = false;

    public bool IsInBattle { get; set; }

    public Slider MusicSlider { get; set; } = null!;

    public Slider SoundSlider { get; set; } = null!;

    public Toggle btn_Music { get; set; } = null!;

    public Toggle btn_Sound { get; set; } = null!;

    public SceneObject ThisFloorBtn { get; set; } = null!;

    public SceneObject RestartBattleBtn { get; set; } = null!;

    public SceneObject Cheats { get; set; } = null!;

    /// <summary>Opens the window, or closes the one that is open.</summary>
    public static void SwitchShow()
    {
        if (GameLoop.Current.Scenes.Find<UISettingInside>() is { } open)
        {
            open.Close();
        }
        else
        {
            PopupWindowManager.Instance.showPopupWindow<UISettingInside>();
        }
    }

    /// <summary>
    /// Closing happens inside the answer, so a player who declines is still in the pause window.
    /// </summary>
    public void GoMainMenu() => RunAsking.AreYouSure(RunAsking.Text("UI05ConfirmText"), "", () =>
    {
        Close();
        // The run is put aside before the main menu is loaded, and is told whether a battle was
        // under way.
        RunRoads.PutAside(IsInBattle);
        LevelManager.Instance.LoadMainMenu(false);
    });

    public void BackToThisFloor() => RunAsking.AreYouSure(RunAsking.Text("UI05FloorSaveBtn"), "", () =>
    {
        Close();
        RunRoads.BackToThisFloor(isFree: true);
    });

    /// <summary>
    /// Goes back at once, unlike the two ways above, which ask first.
    /// </summary>
    public void RestartBattle()
    {
        Close();
        RunRoads.ReadBeforeBattle(isFree: true);
    }

    public void NextFloor()
    {
        Close();
        DungeonExtern.NextLevel(PlayerData.Instance.Floor);
    }

    public void CallBoss()
    {
        Close();
        // Does nothing beyond closing when there is no current visit.
        MapDataManager.Instance.Visit?.Boss.OpenAllGridAndSpawnBoss();
    }

    public void KillEnemy()
    {
        Close();
        EventCenter.instance.Raise(new BattleEventKillEnemy());
    }

    protected override void OnStarted()
    {
        UISetting.BindSounds(MusicSlider, btn_Music, SoundSlider, btn_Sound);
        // Exactly one of the two ways back is shown: the floor outside a battle, the battle inside
        // one.
        ThisFloorBtn.SetActive(!IsInBattle);
        RestartBattleBtn.SetActive(IsInBattle);
        Cheats.SetActive(UICheat.IsCompileGoldFingerOrEditor);
    }
}
