namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.SpritesUtils;

public static partial class CurrencyTypeExtern
{
    /// <summary>None, with an error, for the meteors of jobs that cannot be played.</summary>
    public static Sprite? GetIcon(CurrencyType type) => type switch
    {
        CurrencyType.CommonMeteor => SpritesLoader.Instance.GetSprite("icon", "Meteor"),
        CurrencyType.DarkMeteor => SpritesLoader.Instance.GetSprite("icon", "DarkMeteor"),
        CurrencyType.SkinStamps => SpritesLoader.Instance.GetSprite("ShopItemImages", "Skinstamps"),
        _ when ShownJob(type) is { } job => SpritesLoader.Instance.GetSprite("icon", "Meteor" + job),
        _ => SpritesLoader.Instance.GetSprite("", ""),
    };
}
