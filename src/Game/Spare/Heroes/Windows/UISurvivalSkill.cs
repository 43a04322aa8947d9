namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The items that help a job on its way: the owned ones first, the others muted.</summary>
[TemplatePath("Zhucaidan/UISurvivalSkill")]
public sealed class UISurvivalSkill : PopupWindow
{
    private const string PathBg = "BG";
    private const string PathBginter = "BG/BG";
    private const string PathBgdoc = "BG/doc";
    private const string PathBgname = "BG_Name";
    private const string PathBgnamedoc = "BG_Name/doc";

    public UISurvivalSkill() => isOpaque = false;

    /// <summary>Each item has two plates with a text each, and a lock on the first.</summary>
    public UIContainer container { get; set; } = null!;

    public Color _colorPurple { get; set; }

    public Color _colorPink { get; set; }

    public void SetInfo(Job_Type job) => container.Fresh(new HeroChoice(job).SurvivalSkills(), (row, item, place) =>
    {
        bool isOwned = HeroChoice.HasthisItem(item);
        row.Name = "Row" + place;
        row.Need<LocalizedText>(PathBgdoc).SetTextByKey(item.itemDescription);
        row.Need<LocalizedText>(PathBgnamedoc).SetTextByKey(item.itemName);
        row.Need<Image>(PathBginter).Enabled = !isOwned;
        if (!isOwned)
        {
            row.Need<Image>(PathBg).Color = row.Need<Image>(PathBgname).Color = _colorPurple;
            row.Need<Label>(PathBgdoc).Color = _colorPink;
        }
    });
}
