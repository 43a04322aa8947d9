namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A tag with a picture, a name and what it does: a rune, a medicine, an award, meteors.</summary>
public sealed partial class ChosePropItem : OfferRow
{
    /// <summary>Shown for a rune only.</summary>
    public Image Mount { get; set; } = null!;

    /// <summary>Tells a rune's rank, as its mount does.</summary>
    public Image Light { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label TextName { get; set; } = null!;

    public Label TextDesc { get; set; } = null!;

    /// <summary>A small remark at the picture's foot.</summary>
    public Label TextNote { get; set; } = null!;

    /// <summary>Explains the rule words, in a window that has a slip for it.</summary>
    public HudHint Words { get; set; } = null!;

    private static LocalizationManager Texts => LocalizationManager.Instance;

    public ChosePropItem ShowRun(ProtoConfig.Rune rune)
    {
        Show(rune.GetSprite(), rune.GetName(), rune.GetDoc());
        Mount.ShowMount(rune);
        Mount.Enabled = true;
        rune.ShowRank(Light, TextName);
        RuneViewAssist.AddEffect(Icon.Object, rune.ID);
        return this;
    }

    public ChosePropItem ShowDropstuff(DropStaff award) => Show(award.GetIcon(), award.GetName(), award.GetDesc());

    /// <summary>A potion is told by its skill's row, which has its numbers.</summary>
    public ChosePropItem showMedicine(Medicament row) => MedicineShopPrompt.IsPotion(row)
        && ConfigureManager.Instance.GetSkill(row.effectValue) is { } potion
        ? Show(potion.GetIcon(), potion.GetName(), potion.GetDoc(), Texts.GetString("house_one_potion"))
        : Show(row.GetIcon(), row.GetName(), row.GetDesc());

    public ChosePropItem ShowShopMeteor(int num, int inventory)
    {
        var job = PlayerData.Instance.Job;
        return Show(
            job.GetJobMeteorIcon(),
            $"{Texts.GetString($"UI{JobDataExtern.JobType(job)}Meteor")}×{num}",
            Texts.GetString("UITipWhenToGetMeteor"),
            TextForm.Fill(Texts.GetString("UIInventory"), inventory));
    }

    private ChosePropItem Show(Sprite? icon, string name, string desc, string note = "")
    {
        Mount.Enabled = false;
        Icon.Sprite = icon;
        TextName.Text = name;
        TextDesc.Text = CardText.Current.Emphasize(desc);
        Words.Describe = () => CardText.Current.Explain(desc);
        TextNote.Text = note;
        return this;
    }
}
