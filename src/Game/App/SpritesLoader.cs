namespace Dusmere.SpritesUtils;

using System;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Pictures by set and name, with stand-ins for missing cards and runes. All are dropped when a scene is left.</summary>
public sealed class SpritesLoader : Singleton<SpritesLoader>
{
    private static SpriteSets Sets => SpriteSets.Current;

    public void Init()
    {
        Sets.Kept.Add("Clouds");
        GameLoop.Current.Scenes.Unloaded += _ => Unload();
    }

    public Sprite? GetSprite(string setName, string spriteName) =>
        Sets.Find(setName, spriteName) ?? StandIn(setName) ?? Sets.Get(setName, spriteName);

    /// <summary>Hands the picture over, at once when it is known; a missing one calls nothing back.</summary>
    public void GetSpriteAsync(string setName, string spriteName, Action<Sprite>? asyncCallBack)
    {
        if (asyncCallBack is not null && spriteName.Length > 0)
        {
            Sets.Get(setName, spriteName, asyncCallBack);
        }
    }

    public void Unload() => Sets.UnloadAll();

    private static Sprite? StandIn(string setName) => setName switch
    {
        "CardPicture" => Sets.Find(setName, "zanquekapai"),
        "Runes" => Sets.Find(setName, "zanquetubiao"),
        _ => null,
    };
}
