namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Item;

/// <summary>Shows items with the star dust that each pays back, one window after the other.</summary>
[TemplatePath("PopWindow/UIShopRetrunStarDust")]
public sealed class UIReturnStarDustPanel : CampShowcase
{
    public ItemPicture Picture { get; set; } = null!;

    /// <summary>Runs after the last window of the chain; an id without a row ends the chain without it.</summary>
    [NotAuthored]
    public Action? AfterAllShow { get; set; }

    public void SetInfo(List<int> itemIds)
    {
        if (itemIds is not [var first, .. var rest] || ConfigureManager.Instance.GetItem(first) is not { } item)
        {
            Close();
            return;
        }

        Picture.Show(item);
        View.Show(null, ItemExtern.NameCH(item), item.price.ToDustStr());
        windowCloseListener += () => GoOn(rest);
    }

    private void GoOn(List<int> rest)
    {
        if (rest.Count > 0 && PopupWindowManager.Instance.showPopupWindow<UIReturnStarDustPanel>() is { } next)
        {
            next.AfterAllShow = AfterAllShow;
            next.SetInfo(rest);
        }
        else
        {
            AfterAllShow?.Invoke();
        }
    }
}
