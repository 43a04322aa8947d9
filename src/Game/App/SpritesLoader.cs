namespace Dusmere.SpritesUtils;

using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Pictures by set and name, with stand-ins for missing cards and runes. All are dropped when a scene is left.</summary>
public sealed partial class SpritesLoader : Singleton<SpritesLoader>
{
    private static SpriteSets Sets => SpriteSets.Current;

    public void Init()
    {
        // What the clouds show stays while the scenes change behind them, and so does the menu that is made ready there.
        Sets.Kept.UnionWith(["Clouds", "NextLevel", "Common", "Title"]);
        GameLoop.Current.Scenes.Unloaded += _ => Unload();
    }

    public Sprite? GetSprite(string setName, string spriteName) =>
        Sets.Find(setName, spriteName) ?? StandIn(setName) ?? Sets.Get(setName, spriteName);

    /// <summary>Lets a worker unpack a set that a screen is going to need.</summary>
    public void LoadAtlas(string setName) => Sets.Preload(setName);

    public void Unload() => Sets.UnloadAll();

    private static Sprite? StandIn(string setName) => setName switch
    {
        "CardPicture" => Sets.Find(setName, "zanquekapai"),
        "Runes" => Sets.Find(setName, "zanquetubiao"),
        _ => null,
    };
}
