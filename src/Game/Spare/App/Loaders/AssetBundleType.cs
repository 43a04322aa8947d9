/*
 * Lists the kinds of file a loader may be asked for; FileAssetLoader serves AssetBundle alone.
 */
namespace Dusmere.Game;

public enum AssetBundleType
{
    AssetBundle = 0,
    Text = 1,
    Bytes = 2,
    Texture = 3,
}

public enum AssetBundleLoadMode
{
    LoadFromFile = 0,
    LoadFromFileAsync = 1,
    LoadFromWWW = 2,
}
