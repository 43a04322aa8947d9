/*
 * Shows a job's picture, the price of its next star and all its star levels, and lets the player
 * buy that star. Confirm only passes the wish to HeroChoice and redraws nothing itself; the window
 * draws itself anew through FreshUI when OnJobStarChanged is raised.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A job's star levels with what each gives, and the button that raises it by one.</summary>
[TemplatePath("Zhucaidan/UIUpgradeJobstar")]
public sealed class UIUpgradeJobstar : PopupWindow
{
    public UIUpgradeJobstar() => isOpaque = false;

    /// <summary>
    /// Read by FreshUI, so a job set after the window has started shows only at the next refresh.
    /// </summary>
    public Job_Type job { get; set; } = Job_Type.Warrior;

    public Image img_job { get; set; } = null!;

    public Label txt_job { get; set; } = null!;

    public SceneObject btn_confirm { get; set; } = null!;

    public Label txt_upgrade { get; set; } = null!;

    /// <summary>Each item has a text "doc", a veil "zhezhao" and a container "StarPanel".</summary>
    public UIContainer container_levels { get; set; } = null!;

    public void Confirm() => new HeroChoice(job).RaiseStar();

    public void FreshUI()
    {
        var (hero, tables) = (new HeroChoice(job), ConfigureManager.Instance);
        // Without a next star the cost part is empty, and the same null hides the confirm button
        // below.
        string price = $"{hero.NextStar?.cost.ToDustStr()} {RunAsking.Text("UpGrade")}";
        img_job.Sprite = hero.Record.GetHeroPicture();
        txt_job.Text = JobDataRes.GetName(hero.Record);
        btn_confirm.SetActive(hero.NextStar is not null);
        txt_upgrade.Text = hero.CanRaiseStar ? price : price.ToRed();
        container_levels.Fresh(tables.GetJobAllStarLevels((int)job), (item, level, place) =>
        {
            item.Name = "Level" + place;
            item.Need<LocalizedText>("doc").SetTextByKey(level.des);
            // Places count from 0: with two stars, places 0 and 1 are clear and the veil lies on
            // place 2 and beyond.
            item.Need<Image>("zhezhao").Enabled = place >= hero.Record.jobStars;
            // A level shows one star more than its place, so place 2 lights stars 0, 1 and 2 of
            // the slots.
            item.Need<UIContainer>("StarPanel").Fresh(tables.GetJobStarLevelMax(), (slot, star) =>
                slot.Need<Image>("star").Enabled = star <= place);
        });
    }

    protected override void OnStarted()
    {
        FreshUI();
        this.Listen(DataChangeType.OnJobStarChanged, FreshUI);
    }
}
