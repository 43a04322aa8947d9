namespace Dusmere.Game;

using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using Dusmere.Engine;

/// <summary>
/// Fetches files of every type by their address, in the background; on a desktop that is a place on a disk. With the cache, a
/// bundle is fetched once for each version and then comes from the data folder.
/// </summary>
public sealed class WWWAssetLoader(bool isLoadFromCache, int assetBundleVersion) : IAssetLoader
{
    public AssetBundleInfo LoadBundle(string path, AssetBundleType type)
    {
        string? cached = isLoadFromCache && type == AssetBundleType.AssetBundle
            ? Path.Combine(DataFolder.Current, "BundleCache", $"{assetBundleVersion}",
                Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(path))))
            : null;
        return new AssetBundleInfo(path, type, () => File.ReadAllBytes(cached is null ? path : Keep(path, cached)), inBackground: true);
    }

    private static string Keep(string path, string cached)
    {
        if (!File.Exists(cached))
        {
            // Written beside its place first: half a copy must never be taken for the bundle.
            string fresh = Path.Combine(Directory.CreateDirectory(Path.GetDirectoryName(cached)!).FullName, Path.GetRandomFileName());
            File.Copy(path, fresh);
            File.Move(fresh, cached, overwrite: true);
        }

        return cached;
    }
}
