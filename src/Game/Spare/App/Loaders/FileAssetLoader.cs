namespace Dusmere.Game;

using System.IO;

/// <summary>Reads bundles, and nothing else, at once or in the background.</summary>
public sealed class FileAssetLoader(bool asyncMode) : IAssetLoader
{
    public AssetBundleInfo? LoadBundle(string path, AssetBundleType type) =>
        type == AssetBundleType.AssetBundle
            ? new AssetBundleInfo(path, type, () => File.ReadAllBytes(path), inBackground: asyncMode)
            : null;
}
