namespace Dusmere.Game;

using System.IO;
using Dusmere.Engine;

/// <summary>Where bundles come from, and how. Set before the first request, which reads the manifest.</summary>
public sealed class AssetBundleSettings
{
    /// <summary>The folder of the bundles among the resources, and the manifest's file in it.</summary>
    public const string FolderName = "StreamingAssets";

    /// <summary>A text in the manifest's bundle: each line a bundle, and behind it, after tabs, those that it needs.</summary>
    public const string ManifestAsset = "assetbundlemanifest";

    public static AssetBundleSettings Current => GameContext.Current.Get<AssetBundleSettings>();

    public string streamingAssetsPath
    {
        get => field ??= Path.Combine(Resources.Current.Root, FolderName) + "/";
        set;
    }

    public AssetBundleLoadMode LoadMode { get; set; }

    public bool LoadFromCache { get; set; }

    public int BundleVersion { get; set; }

    /// <summary>Without languages a localized request gets the plain bundle.</summary>
    public string? CurrentLanguage { get; private set; }

    public string? DefaultLanguage { get; private set; }

    public void SetCurrentLanguage(string currengLang, string defaultLang) =>
        (CurrentLanguage, DefaultLanguage) = (currengLang, defaultLang);
}
