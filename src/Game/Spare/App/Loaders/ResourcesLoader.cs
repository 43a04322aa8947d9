namespace Dusmere.Game;

using System;
using System.IO;
using Dusmere.Engine;

/// <summary>The road to the asset bundles. It is set aside: the game reads its pictures as sets, and its templates as files.</summary>
public sealed class ResourcesLoader : Singleton<ResourcesLoader>
{
    /// <summary>While set, a request for a bundle is dropped without an answer.</summary>
    public bool LoadOriginalAssets { get; set; } = true;

    /// <summary>The templates of windows come from their files, whatever the other switch says.</summary>
    public bool LoadUIFromResources { get; set; }

    private static AssetBundleManager Bundles => AssetBundleManager.Instance;

    public static string GetAssetName(string resource) => Path.GetFileNameWithoutExtension(resource);

    public static string GetAssetsFilename(string resource, string ext) =>
        AssetBundleSettings.Current.streamingAssetsPath + Bundles.GetBundleFilename(resource, AssetBundleType.Bytes, localized: false, ext);

    public static void Load(string resource, Action<string?> onLoaded) => Bundles.LoadText(resource, onLoaded);

    public static void Load(string resource, Action<byte[]?> onLoaded) => Bundles.LoadBytes(resource, onLoaded);

    public static void LoadTexture(string resource, Action<Sprite?> onLoaded) => Bundles.LoadTexture(resource, onLoaded);

    public static void UnLoadBundle(string bundlename) => Bundles.UnloadBundle(bundlename);

    /// <summary>"Common/Star" is the picture "Star" of the set "Common".</summary>
    public static Sprite? LoadSpriteFromResrouces(string resource) =>
        Told(resource.Split('/') is [var set, var name] ? SpriteSets.Current.Find(set, name) : null, "Load: asset is null :", resource);

    public void Load<T>(string resource, Action<T?> onLoaded, bool localized = false) where T : class
    {
        if (LoadUIFromResources && (resource.StartsWithFast("UI/prefab") || resource.StartsWithFast("UI/Prefab")))
        {
            var template = Resources.Current.Exists("Templates/" + resource) ? Templates.Current.Find(resource) : null;
            onLoaded(Told(template as T, "Load: asset is null :", resource));
        }
        else
        {
            LoadAsset(resource, onLoaded, localized);
        }
    }

    /// <summary>Takes from a bundle the asset that is named like it, and lets the bundle go. A missing bundle calls nothing back.</summary>
    public void LoadAsset<T>(string resource, Action<T?> onLoaded, bool localized = false) where T : class => LoadBundle(
        resource,
        record =>
        {
            if (Told(record?.assetBundle, "LoadAsset: bundle is null :", resource) is { } bundle)
            {
                string name = GetAssetName(record!.name);
                onLoaded(Told(bundle.LoadAsset<T>(name), "LoadAsset: asset is null :", name));
            }

            record?.Unload(delay: false);
        },
        localized);

    public void LoadBundle(string bundlename, Action<AssetBundleInfo?>? onloaded, bool localized = false)
    {
        if (!LoadOriginalAssets)
        {
            Bundles.LoadBundle(bundlename, onloaded, localized);
        }
    }

    private static T? Told<T>(T? found, string complaint, string name) where T : class
    {
        if (found is null)
        {
            Debug.LogError($"{complaint}{name}. \n");
        }

        return found;
    }
}
