/*
 * Adds to OlderHeroPick the ways to wake a sleeper and the wardrobe. ShowOwnParts picks the tip,
 * the box button or the price at each refresh; GoToBox and ChangeSkin lead on to the camp's box
 * and the skin window.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// The compact choice of a hero: all tabs open, and sleepers to be woken for dust or from a box once the warrior has passed a tale.
/// </summary>
[TemplatePath("Zhucaidan/characterPick_compact")]
public sealed class UIPickCharactors_Optimized : OlderHeroPick
{
    private const float CameraDelay = 1;

    public SceneObject PleasePassDiffTip { get; set; } = null!;

    public SceneObject BtnGotoBox { get; set; } = null!;

    protected override (float Delay, float Fade) Entrance => (0.8f, 1);

    public void GoToBox()
    {
        Close();
        if (GameLoop.Current.Scenes.Find<CampsiteStarBoxControl>() is { } box)
        {
            // The timer is tied to the box, because this window has just been closed.
            TimerManager.Instance.addDelayTimerf(CameraDelay, _ => box.OnClick(), box);
        }
    }

    public void ChangeSkin()
    {
        EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.Skin));
        var wardrobe = Windows.showPopupWindow<UISkin>();
        wardrobe?.SetJob(Hero.Record, ConfigureManager.Instance.GetSkinsByJob(Hero.Row));
        // Closing the wardrobe turns the camera back to the heroes, and StepBackFor adds a second
        // listener that brings the sheet back.
        wardrobe?.windowCloseListener += static () => EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.SelectHero));
        StepBackFor(wardrobe);
    }

    protected override void OnEntry(Job_Type job)
    {
        // Choosing the shown job again would raise EvtCloseSkin and refresh everything for
        // nothing.
        if (job != Hero.Type)
        {
            base.OnEntry(job);
        }
    }

    protected override void ShowOwnParts()
    {
        var accounts = AccountDataManager.Instance;
        bool mayWake = HeroChoice.IsWarriorPassed;
        PleasePassDiffTip.SetActive(Hero.IsAsleep && !mayWake);
        // Tip and box button exclude each other through mayWake. Box and dust offers are separate
        // flags of the row, so a sleeper may show both, one or neither.
        BtnGotoBox.SetActive(Hero.IsAsleep && mayWake && Hero.Row.canUnlockFromBox != 0);
        Sheet.ShowUnlock(Hero, mayWake && Hero.Row.canUnlockByStarDust != 0, "");
        Sheet.ShowSkin(Hero, ConfigureManager.Instance.GetSkinsByJob(Hero.Row).Count > 0);
        Sheet.txt_purse.Text = $"{accounts.GetStarDust().ToDustStr()}   {accounts.GetSkinStamps().ToSkinStampsStr()}";
    }
}
