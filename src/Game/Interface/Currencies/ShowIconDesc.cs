/*
 * Fills the slip with an icon, a name and two descriptions, then puts it near a world position.
 * Open passes on the icon's position, and the currency overload of SetType gathers the contents
 * for the general one. That one writes them before it calls Place, which needs the final texts to
 * measure the slip.
 */
namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A slip of paper beside an icon that says what it stands for.</summary>
[TemplatePath("PopWindow/TipForIcons")]
public sealed class ShowIconDesc : PopupWindow
{
    /// <summary>Distance that the slip keeps from the edges of the screen.</summary>
    private const float Margin = 30;

    public ShowIconDesc() => isOpaque = false;

    public Image ImgIcon { get; set; } = null!;

    public Label TextTitle { get; set; } = null!;

    public Label TextDesc1 { get; set; } = null!;

    public Label TextDesc2 { get; set; } = null!;

    public SceneObject TransformBg { get; set; } = null!;

    public Button BtnClose { get; set; } = null!;

    public Vector3 Offset { get; set; } = new(0, -60, 0);

    public static void Open(CurrencyType type, SceneObject icon) =>
        PopupWindowManager.Instance.showPopupWindow<ShowIconDesc>()?.SetType(type, icon.Position);

    public void SetType(CurrencyType type, Vector3 pos) =>
        SetType(
            CurrencyTypeExtern.GetIcon(type),
            CurrencyTypeExtern.GetName(type),
            CurrencyTypeExtern.GetDesc1(type),
            CurrencyTypeExtern.GetDesc2(type),
            pos);

    public void SetType(Sprite? icon, string name, string desc1, string desc2, Vector3 pos)
    {
        ImgIcon.Sprite = icon;

        TextTitle.Text = name;
        TextDesc1.Text = desc1;
        TextDesc2.Text = desc2;
        // An empty second description takes its label off the slip.
        TextDesc2.Object.SetActive(desc2.Length > 0);
        Place(pos);
    }

    protected override void OnStarted() => BtnClose.Click.Add(Close);

    private void Place(Vector3 icon)
    {
        if (TransformBg.Rect is { } slip && rootCanvas?.Object.Rect is { } screen)
        {
            // Comes before the slip's width and height are read, since the texts just set can
            // change them.
            InterfaceLayout.Current.Settle();
            TransformBg.Position = icon;
            TransformBg.LocalPosition = TransformBg.LocalPosition with { Z = 0 };
            var place = slip.AnchoredPosition + new Vector2(Offset.X, Offset.Y);
            // On a screen 1920 wide, a slip of 400 may move 730 to either side. The slip must
            // leave room for both margins, because Math.Clamp throws when its minimum exceeds its
            // maximum.
            float side = ((screen.Width - slip.Width) / 2) - Margin;
            // The slip hangs down from its position: at a height of 300 on a screen of 1080 the
            // limit is -210, which puts its lower edge at -510, 30 above the screen's.
            float lowest = slip.Height + Margin - (screen.Height / 2);
            slip.AnchoredPosition = new Vector2(Math.Clamp(place.X, -side, side), Math.Max(place.Y, lowest));
        }
    }
}
