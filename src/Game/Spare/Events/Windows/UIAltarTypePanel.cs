namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>A house's name and its keeper, who has nothing to offer: both buttons close it.</summary>
[TemplatePath("PopWindow/AltarPanel")]
public sealed class UIAltarTypePanel : Dialog
{
    public LocalizedText Title { get; set; } = null!;

    public Image Keeper { get; set; } = null!;

    [NotAuthored]
    public GridData? Grid { get; set; }

    public override bool OnBackKey()
    {
        Close();
        return true;
    }

    protected override void OnStarted()
    {
        string kind = (Grid?.gridType ?? GridType.Altar).ToString();
        Title.SetTextByKey(kind);
        Keeper.Sprite = SpriteSets.Current.Find("Npc", kind) ?? Keeper.Sprite;
    }
}
