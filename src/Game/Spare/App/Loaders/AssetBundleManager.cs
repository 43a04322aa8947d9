namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Loads the bundles that the manifest names, each with those that it needs. How they go again stands in <c>.Unloading</c>.
/// </summary>
public sealed partial class AssetBundleManager : BehaviourSingleton<AssetBundleManager>
{
    private const string Ending = ".assets";

    private readonly Dictionary<string, string[]> assetBundleManifest = [];
    private readonly Dictionary<string, AssetBundleInfo?> m_AllBundles = [];

    /// <summary>Every bundle of the manifest, with its record while it is loaded.</summary>
    public IReadOnlyDictionary<string, AssetBundleInfo?> AllBundles => m_AllBundles;

    /// <summary>The manifest has been read, or was not found.</summary>
    public bool isReady { get; private set; }

    /// <summary>Requests whose callback is still to come.</summary>
    public int RoutineLoadCount { get; private set; }

    public IAssetLoader BundleLoader => field ??= Settings.LoadMode == AssetBundleLoadMode.LoadFromWWW
        ? WwwLoader
        : new FileAssetLoader(asyncMode: Settings.LoadMode == AssetBundleLoadMode.LoadFromFileAsync);

    private static AssetBundleSettings Settings => AssetBundleSettings.Current;

    private static WWWAssetLoader WwwLoader => new(Settings.LoadFromCache, Settings.BundleVersion);

    public bool Existed(string resource) => m_AllBundles.ContainsKey(GetBundleFilename(resource, AssetBundleType.Bytes, localized: false));

    /// <summary>
    /// The file behind a request: a language's own bundle, else the plainer one of a low quality, else the one asked for.
    /// </summary>
    public string GetBundleFilename(string resource, AssetBundleType type, bool localized, string ext = Ending)
    {
        string own = Path.GetExtension(resource);
        string bare = resource[..^own.Length].ToLowerInvariant();
        ext = own.Length > 0 ? own : ext;
        int file = bare.LastIndexOf('/') + 1;
        string?[] languages = localized ? [Settings.CurrentLanguage, Settings.DefaultLanguage] : [];
        var variants = languages.OfType<string>()
            .Select(language => bare.Insert(file, language.ToLowerInvariant() + "/") + ext)
            .Append(bare + QualityUtil.Current.GetLODName().ToLowerInvariant() + ext);
        return (type == AssetBundleType.AssetBundle ? variants.FirstOrDefault(m_AllBundles.ContainsKey) : null) ?? bare + ext;
    }

    /// <summary>
    /// Begins to load, and counts one user. None for a bundle that the manifest doesn't name, or a type that the loader can't serve.
    /// </summary>
    public AssetBundleInfo? LoadBundle(string name, AssetBundleType type, bool localized)
    {
        string file = GetBundleFilename(name, type, localized);
        if (type == AssetBundleType.Texture)
        {
            return WwwLoader.LoadBundle(Settings.streamingAssetsPath + file, type);
        }

        bool isBundle = type == AssetBundleType.AssetBundle;
        if (isBundle && !assetBundleManifest.ContainsKey(file))
        {
            return null;
        }

        var record = (isBundle ? m_AllBundles[file] : null) ?? BundleLoader.LoadBundle(Settings.streamingAssetsPath + file, type);
        if (record is null)
        {
            return null;
        }

        record.name = file;
        record.refCount++;
        if (isBundle)
        {
            m_AllBundles[file] = record;
            record.Dependencies.AddRange(assetBundleManifest[file]
                .Select(needed => LoadBundle(needed, type, localized: false)).OfType<AssetBundleInfo>());
        }

        return record;
    }

    /// <summary>Hands the record over when it is done: inside the call, if files are read at once.</summary>
    public void LoadBundle(string name, Action<AssetBundleInfo?>? onLoadBundle, bool localized) =>
        StartRoutine(LoadBundleRoutine(name, AssetBundleType.AssetBundle, onLoadBundle, localized));

    public void LoadText(string name, Action<string?> onLoadText) =>
        LoadRaw(name, AssetBundleType.Text, record => onLoadText(record?.text));

    public void LoadBytes(string name, Action<byte[]?> onLoadBytes) =>
        LoadRaw(name, AssetBundleType.Bytes, record => onLoadBytes(record?.bytes));

    public void LoadTexture(string name, Action<Sprite?> onLoadTexture) =>
        LoadRaw(name, AssetBundleType.Texture, record => onLoadTexture(record?.texture));

    protected override void OnCreated()
    {
        NeedDestroyOnRestart = true;
        StartRoutine(LoadManifest());
    }

    private IEnumerator<Wait> LoadManifest()
    {
        string path = Settings.streamingAssetsPath + AssetBundleSettings.FolderName;
        Debug.Log("LoadManifest:" + path);
        var record = BundleLoader.LoadBundle(path, AssetBundleType.AssetBundle)!;
        while (!record.isDone)
        {
            yield return Wait.Frame;
        }

        string? manifest = record.assetBundle?.LoadAsset<string>(AssetBundleSettings.ManifestAsset);
        if (manifest is null)
        {
            Debug.LogError("Load Manifest Failed : " + path);
        }

        foreach (string[] names in (manifest ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(static line => line.Split('\t')))
        {
            assetBundleManifest[names[0]] = names[1..];
            m_AllBundles[names[0]] = null;
        }

        record.ImmediateUnload();
        isReady = true;
    }

    private void LoadRaw(string name, AssetBundleType type, Action<AssetBundleInfo?> use) => StartRoutine(LoadBundleRoutine(
        name,
        type,
        record =>
        {
            use(record);
            record?.Unload(delay: false);
        },
        localized: false));

    private IEnumerator<Wait> LoadBundleRoutine(string bundlename, AssetBundleType type, Action<AssetBundleInfo?>? onloaded, bool localized)
    {
        RoutineLoadCount++;

        // The request that made the manager would otherwise always be lost.
        while (!isReady)
        {
            yield return Wait.Frame;
        }

        var record = LoadBundle(bundlename, type, localized);
        while (record is { isDone: false })
        {
            yield return Wait.Frame;
        }

        RoutineLoadCount--;
        onloaded?.Invoke(record);
    }
}
