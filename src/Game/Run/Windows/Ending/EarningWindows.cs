/*
 * Shows how much of a currency was earned. Each window overrides the Show without parameters to
 * pick icon, name and description, and passes them to the shared Show, which plays the sound and
 * fills the view.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

/// <summary>So much of a currency; its picture stands in the template, unless it depends on the hero.</summary>
public abstract class EarningWindow<T> : ShowcaseWindow<T> where T : EarningNotice
{
    protected void Show(Sprite? icon, string name, string description)
    {
        AudioManager.Shot("huodeliuxing");
        View.Title.SetTextByKey(Prompt.TitleKey);
        // An amount of 25 is written as the name followed by ×25.
        View.Show(icon, $"{name} ×{Prompt.Amount}", description);
    }
}

[TemplatePath("PopWindow/UIShowPassMeteor")]
public sealed class UIShowPassMeteor : EarningWindow<MeteorsNotice>
{
    protected override void Show() =>
        Show(
            PlayerData.Instance.Job.GetJobMeteorIcon(),
            JobDataExtern.GetJobMeteorName(PlayerData.Instance.Job),
            RunAsking.Text("UIRunMeteorsDesc"));
}

[TemplatePath("PopWindow/UIShowPassDarkMeteor")]
public sealed class UIShowPassDarkMeteor : EarningWindow<DarkMeteorsNotice>
{
    /// <summary>
    /// The sprite already in the view is handed back to it, so the template's picture stays.
    /// </summary>
    protected override void Show() => Show(View.Icon.Sprite, RunAsking.Text("UIStarCore"), RunAsking.Text("UIStarCoreUse_spec"));
}

[TemplatePath("PopWindow/UIShowPassSkin")]
public sealed class UIShowPassSkin : EarningWindow<SkinStampsNotice>
{
    protected override void Show() => Show(View.Icon.Sprite, RunAsking.Text("UISkincoin"), RunAsking.Text("UISkinStamp_spec"));
}
