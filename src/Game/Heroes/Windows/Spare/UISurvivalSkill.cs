namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The items that help a job on its way: the owned ones first, the others muted.</summary>
[TemplatePath("Zhucaidan/UISurvivalSkill")]
public sealed class UISurvivalSkill : PopupWindow
{
    public UISurvivalSkill() => isOpaque = false;

    /// <summary>Each item has the plates "BG" and "BG_Name" with a text "doc" each, and a lock "BG/BG".</summary>
    public UIContainer container { get; set; } = null!;

    public Color _colorPurple { get; set; }

    public Color _colorPink { get; set; }

    public void SetInfo(Job_Type job) => container.Fresh(new HeroChoice(job).SurvivalSkills(), (row, item, place) =>
    {
        bool isOwned = HeroChoice.HasthisItem(item);
        row.Name = "Row" + place;
        row.Need<LocalizedText>("BG/doc").SetTextByKey(item.itemDescription);
        row.Need<LocalizedText>("BG_Name/doc").SetTextByKey(item.itemName);
        row.Need<Image>("BG/BG").Enabled = !isOwned;
        if (!isOwned)
        {
            row.Need<Image>("BG").Color = row.Need<Image>("BG_Name").Color = _colorPurple;
            row.Need<Label>("BG/doc").Color = _colorPink;
        }
    });
}
