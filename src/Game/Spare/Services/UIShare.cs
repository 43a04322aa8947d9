namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>A treasure from a box, set up to have its picture taken.</summary>
[TemplatePath("PopWindow/UIShare")]
public sealed class UIShare : PopupWindow
{
    public Image Icon { get; set; } = null!;

    public void setInfo(int itemID)
    {
        if (ConfigureManager.Instance.GetItem(itemID) is { } item && ItemExtern.GetMiddleSprite(item) is { } picture)
        {
            Icon.Sprite = picture;
        }
    }
}
