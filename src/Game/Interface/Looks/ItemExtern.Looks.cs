/*
 * Finds the sprites of an item from the set and name in its configuration row. Both public methods
 * go through GetSprite, which returns null without asking the loader when the name has no content.
 */
namespace Dusmere.Item;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.SpritesUtils;

public static partial class ItemExtern
{
    public static Sprite? GetCornerSprite(ProtoConfig.Item config) => GetSprite("ShopItemImages", config.cornerMark);

    /// <summary>The item's picture; one that stands for a rune shows that rune.</summary>
    public static Sprite? GetMiddleSprite(ProtoConfig.Item config) => GetSprite(
        config.prefabParamsPath,
        config.prefabParamsPath == RuneSet ? RuneOf(config)?.resources : config.prefabParams);

    private static Sprite? GetSprite(string? set, string? name) =>
        name.IsHasContent() ? SpritesLoader.Instance.GetSprite(set ?? "", name) : null;
}
