/*
 * Adds to OlderHeroPick the price, costume and lock parts of this window. The base class calls
 * ShowOwnParts at each refresh, while ChangeSkin runs on its own and redraws just the figure.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The first choice of a hero: tabs that fold, any sleeper for dust, and one costume to put on and off.</summary>
[TemplatePath("Zhucaidan/characterPick")]
public sealed class UIPickCharactors : OlderHeroPick
{
    private const int ForStarDust = 1;
    private const float NotOwned = 0.61f;

    public SceneObject LockImg { get; set; } = null!;

    protected override (float Delay, float Fade) Entrance => (2, 0.01f);

    public void ChangeSkin()
    {
        // False means that the costume isn't owned or has no matching skin row; the player then
        // gets a message instead.
        if (Hero.ToggleSkin())
        {
            UICharactorDetail.Instance?.SetJob(Hero.Type, false, true);
        }
        else
        {
            Windows.showPopupWindow<UITwoButtonTipWndProOutside>()?.showMessage(
                RunAsking.Text("Warrior001_des"), "", RunAsking.Text("UIConfirm"), "", null, null);
        }
    }

    protected override void ShowOwnParts()
    {
        // OwnsSkin is also false for a job that names no costume, so this covers that case too.
        bool isShut = !Hero.IsComingSoon && !Hero.OwnsSkin;
        Sheet.attributePanel.SetActive(!Hero.IsComingSoon);
        Sheet.ShowUnlock(Hero, Hero.Row.priceType == ForStarDust, RunAsking.Text("unlock"));
        Sheet.ShowSkin(Hero, Hero.SkinItem is not null);
        Sheet.SkinText.Alpha = isShut ? NotOwned : 1;
        Sheet.txt_purse.Text = AccountDataManager.Instance.GetStarDust().ToDustStr();
        LockImg.SetActive(isShut);
    }
}
