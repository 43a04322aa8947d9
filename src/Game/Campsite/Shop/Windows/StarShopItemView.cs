/*
 * Shows one offer in close-up: the same tag as on the shelf, a description, and a row of places
 * for what is inside. Show gathers the contents as a list of Include, from the star box manager
 * for a box and from the configuration row for anything else. It then fills the children of
 * GroupInclude in order and switches off those left over.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.InAppPurchase;
using Dusmere.Item;
using Dusmere.ProtoConfig;

/// <summary>A closer look at one ware: what it is and what it holds.</summary>
public sealed class StarShopItemView : Component, IInterfaceElement
{
    /// <summary>
    /// An entry "icon/abc" is looked up as "abc" in the icon set; one without this prefix is looked
    /// up whole in ShopItemImages.
    /// </summary>
    private const string IconSet = "icon/";

    public StarDustShopItem starDustShopItem { get; set; } = null!;

    public LocalizedText TextDesc { get; set; } = null!;

    /// <summary>Holds one place for each thing inside.</summary>
    public SceneObject GroupInclude { get; set; } = null!;

    public void Show(ShopItemData newShopItem)
    {
        Object.SetActive(true);
        starDustShopItem.SetShopItem(newShopItem);
        TextDesc.SetTextByKey(newShopItem.Config.desc);
        var includes = newShopItem.Config.GetBoxType() is { } box ? InBox(box) : InRow(newShopItem.Config, GroupInclude.Children.Count);
        for (int i = 0; i < GroupInclude.Children.Count; i++)
        {
            var place = GroupInclude.Children[i];
            place.SetActive(i < includes.Count);
            if (i < includes.Count)
            {
                place.Need<Image>("Icon").Sprite = includes[i].Icon;
                place.Need<Label>("includeIconText").Text = includes[i].Name;
                // A count of 0 stands for no number at all, as with the contents of a box; 3
                // becomes "*3".
                place.Need<Label>("numText").Text = includes[i].Count == 0 ? "" : $"*{includes[i].Count}";
                place.Need<Image>("Owned").Object.SetActive(includes[i].IsOwned);
            }
        }
    }

    public void Hide() => Object.SetActive(false);

    private static List<Include> InBox(int boxType)
    {
        // A thing counts as owned when the box lists it among its contents but no longer among
        // what remains.
        var left = StarBoxLogicManager.Instance.GetRemaining(boxType);
        return StarBoxLogicManager.Instance.GetContents(boxType).ConvertAll(item => new Include(
            item.prefabType == "CardUnlock" ? RunIcons.Find("Effects", "Card") : ItemExtern.GetMiddleSprite(item),
            ItemExtern.NameCH(item), 0, !left.Contains(item)));
    }

    /// <summary>The row's three lists; nothing when they don't match, or don't fit the places.</summary>
    private static List<Include> InRow(NewShopItem row, int places)
    {
        // The lists run side by side, so two icons need two names and two counts. The length check
        // below is what lets names and counts be read by the icon's index.
        var (icons, names, counts) = (
            row.includeIcon.ToParaList('|'), row.includeIconText.ToParaList('|'), row.includeIconNumText.ToIntList('|'));
        return icons.Count != names.Count || icons.Count != counts.Count || icons.Count > places ? [] :
        [
            .. icons.Select((icon, i) => new Include(
                icon.StartsWith(IconSet, StringComparison.Ordinal)
                    ? RunIcons.Find("icon", icon[IconSet.Length..])
                    : RunIcons.Find("ShopItemImages", icon),
                LocalizationManager.Instance.GetString(names[i]),
                counts[i],
                IsOwned: false)),
        ];
    }

    private sealed record Include(Sprite? Icon, string Name, int Count, bool IsOwned);
}
