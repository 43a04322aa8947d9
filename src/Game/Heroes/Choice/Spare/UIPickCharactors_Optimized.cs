/*
 * Adds to the older hero pick what concerns sleeping heroes and costumes. ShowOwnParts decides
 * from the hero's state and his table row which tips and buttons appear, while GoToBox and
 * ChangeSkin lead on to the treasure chest and the wardrobe.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The compact choice of a hero: all tabs open, and sleepers to be woken for dust or from a box once the warrior has passed a tale.</summary>
[TemplatePath("Zhucaidan/characterPick_compact")]
public sealed class UIPickCharactors_Optimized : OlderHeroPick
{
    private const float WalkDelay = 1;

    public SceneObject PleasePassDiffTip { get; set; } = null!;

    public SceneObject BtnGotoBox { get; set; } = null!;

    protected override (float Delay, float Fade) Entrance => (0.8f, 1);

    public void GoToBox()
    {
        Close();
        // Without a camp or a treasure chest in it, the window just closes.
        if (CampsiteManager.Find()?.Builds.Find(static build => build.BuildName == CampsiteBuildType.Treasure) is { } chest)
        {
            // The timer is tied to the chest because this window is already closed; if the chest
            // is destroyed within the second, no click follows.
            TimerManager.Instance.addDelayTimerf(WalkDelay, _ => chest.OnClick(), chest);
        }
    }

    public void ChangeSkin()
    {
        EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.Skin));
        UISkin? wardrobe = Windows.showPopupWindow<UISkin>();
        wardrobe?.SetJob(Hero.Record, ConfigureManager.Instance.GetSkinsByJob(Hero.Type));
        StepBackFor(wardrobe);
    }

    protected override void ShowOwnParts()
    {
        var accounts = AccountDataManager.Instance;
        bool mayWake = HeroChoice.IsWarriorPassed;
        // A sleeper gets the tip until the warrior has passed; after that, the ways to wake him
        // that his row allows.
        PleasePassDiffTip.SetActive(Hero.IsAsleep && !mayWake);
        BtnGotoBox.SetActive(Hero.IsAsleep && mayWake && Hero.Row.canUnlockFromBox != 0);
        Sheet.ShowUnlock(Hero, mayWake && Hero.Row.canUnlockByStarDust != 0, "");
        Sheet.ShowSkin(Hero, ConfigureManager.Instance.GetSkinsByJob(Hero.Type).Count > 0);
        Sheet.txt_purse.Text = $"{accounts.GetStarDust().ToDustStr()}   {accounts.GetSkinStamps().ToSkinStampsStr()}";
    }
}
