/*
 * Fills the tile of one box item from its config row and its unlock state. One number, level,
 * steers most of the look: 0 for a locked item, otherwise the rarity from 1 to 4, and it picks the
 * tile, the corner ribbon and its word. The picture is laid by ItemPicture first and then shown or
 * blacked out.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Item;

/// <summary>An item of a box on the tile of its rarity. A locked one gives away its outline, but neither name nor rarity.</summary>
public sealed class StarItemBookView : Component, IInterfaceElement
{
    private static readonly string[] RarityKeys = ["Rare", "Epic", "Legendary"];

    public Image ImgItemBack { get; set; } = null!;

    public ItemPicture Picture { get; set; } = null!;

    public Label TextTitle { get; set; } = null!;

    public Image ImgCornerMark { get; set; } = null!;

    public Image JiaoBiao { get; set; } = null!;

    public LocalizedText Rarity { get; set; } = null!;

    public void ShowStarItem(ProtoConfig.Item itemConfig, bool isUnlock)
    {
        // Clamped to the three words plus one, so that no level in the table can reach past the
        // end of RarityKeys.
        int level = isUnlock ? Math.Clamp(itemConfig.itemLevel, 1, RarityKeys.Length + 1) : 0;
        ImgItemBack.Sprite = RunIcons.Find("ShopItemImages", "LV" + level);
        TextTitle.Text = isUnlock ? ItemExtern.NameCH(itemConfig) : "";
        ImgCornerMark.Sprite = ItemExtern.GetCornerSprite(itemConfig);
        ImgCornerMark.Enabled = isUnlock && ImgCornerMark.Sprite is not null;
        JiaoBiao.Object.SetActive(level > 1);
        // Level 1 has no ribbon. Level 2 takes "level1" and "Rare", level 4 takes "level3" and
        // "Legendary".
        if (level > 1)
        {
            JiaoBiao.Sprite = RunIcons.Find("icon", "level" + (level - 1));
            Rarity.SetTextByKey(RarityKeys[level - 2]);
        }

        Picture.Show(itemConfig);
        // Has to follow Show, because it reads back the sprite that Show has put there.
        Picture.MiddleIcon.ShowInBook(Picture.MiddleIcon.Sprite, isUnlock);
        // An item pictured as a card needs the card's own locked look, as the icon's colour
        // doesn't reach it.
        if (!isUnlock && Picture.Card.Object.ActiveSelf)
        {
            Picture.Card.ShowLock(Picture.Card._thiscardID, needLockDes: true, HideDes: false);
        }
    }
}
