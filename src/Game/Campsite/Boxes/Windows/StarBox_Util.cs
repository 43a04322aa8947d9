namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Item;

/// <summary>How the rarity of an item out of a box is shown.</summary>
public static partial class StarBox_Util
{
    private static readonly string[] RarityKeys = ["", "Rare", "Epic", "Legendary"];

    /// <summary>From 1, the commonest, to 4.</summary>
    public static int LevelOf(ProtoConfig.Item item) => Math.Clamp(item.itemLevel, 1, RarityKeys.Length);

    /// <summary>Empty for the commonest.</summary>
    public static string RarityKey(ProtoConfig.Item item) => RarityKeys[LevelOf(item) - 1];

    /// <summary>The tile behind an item; that of level 0 gives nothing away.</summary>
    public static void ChangeCardFace(int pLevel, Image pImg) => pImg.Sprite = RunIcons.Find("ShopItemImages", "LV" + pLevel);

    /// <summary>What surrounds the tile: its frame, and the paper glow behind it. Both grow richer with the level.</summary>
    public static void ChangeCardFram(int pLevel, Image frame, Image? light = null)
    {
        frame.Sprite = RunIcons.Find("ShopItemImages", $"LV{pLevel}_f");
        light?.Sprite = RunIcons.Find("ShopItemImages", $"LV{pLevel}_w");
    }

    /// <summary>The stars of the level; the commonest has none.</summary>
    public static void ChangeLevel(int pLevel, Image stars)
    {
        stars.Object.SetActive(pLevel > 1);
        stars.Sprite = pLevel > 1 ? RunIcons.Find("icon", "level" + (pLevel - 1)) : null;
    }

    public static void ChangeCornerMark(ProtoConfig.Item item, Image pImg)
    {
        pImg.Sprite = ItemExtern.GetCornerSprite(item);
        pImg.Enabled = pImg.Sprite is not null;
    }
}
