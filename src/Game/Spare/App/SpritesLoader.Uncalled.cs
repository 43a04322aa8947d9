namespace Dusmere.SpritesUtils;

using System;
using Dusmere.Engine;

public sealed partial class SpritesLoader
{
    /// <summary>Hands the picture over, at once when it is known; a missing one calls nothing back.</summary>
    public void GetSpriteAsync(string setName, string spriteName, Action<Sprite>? asyncCallBack)
    {
        if (asyncCallBack is not null && spriteName.Length > 0)
        {
            Sets.Preload(setName, () =>
            {
                if (GetSprite(setName, spriteName) is { } sprite)
                {
                    asyncCallBack(sprite);
                }
            });
        }
    }

    public void LoadUiAtlas(string setName) => LoadAtlas(setName);
}
