namespace Dusmere.Game;

public interface IAssetLoader
{
    /// <summary>Begins to load a file; none for a type that this loader can't serve.</summary>
    AssetBundleInfo? LoadBundle(string path, AssetBundleType type);
}
