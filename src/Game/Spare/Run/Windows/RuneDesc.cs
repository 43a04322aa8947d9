namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>On a tile that is named by its rune's id: explains the rune, above the tile, as long as it is pressed.</summary>
public sealed class RuneDesc : Component, IInterfaceElement, IPointerDown, IPointerUp, IPointerExit
{
    private const int NoLowerForm = -1;

    /// <summary>The panel, which several tiles may share.</summary>
    public SceneObject _descObj { get; set; } = null!;

    /// <summary>From the tile to the panel.</summary>
    public Vector3 Lift { get; set; }

    public Label Txt_Title { get; set; } = null!;

    public Label Txt_Desc { get; set; } = null!;

    public Label Txt_DescUpgrade { get; set; } = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (ConfigureManager.Instance.GetRune(Object.Name.ToInt()) is { } rune)
        {
            Txt_Title.Text = rune.GetName().Replace('·', ' ');
            Txt_Desc.Text = rune.GetDoc();
            ConfirmBox.Show(Txt_DescUpgrade, rune.descriptionUpgrade.IsHasContent() ? RunAsking.Text(rune.descriptionUpgrade) : "");
            Txt_DescUpgrade.Color = rune.downgradeId == NoLowerForm ? ColorClass.colorNotBuy : Color.White;
            ShowPanel();
        }
    }

    public void OnPointerUp(PointerEvent pointer) => HidePanel();

    public void OnPointerExit(PointerEvent pointer) => HidePanel();

    public void ShowPanel()
    {
        _descObj.Position = Object.ToWorld(Lift);
        _descObj.SetActive(true);
    }

    public void HidePanel() => _descObj.SetActive(false);
}
