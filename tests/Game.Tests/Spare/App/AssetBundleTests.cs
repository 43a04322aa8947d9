/*
 * Tests how assets are taken from bundles, on a game with an empty scene that xUnit builds anew
 * for every case. The tests set load mode, language, quality or folder on shared singletons, ask
 * ResourcesLoader or AssetBundleManager, and then let game time pass, because loading and the
 * grace before unloading both need it. Settle drives pending loads to their end, and OwnFolder
 * points the settings to a folder whose manifest the test writes itself.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.IO;
using Dusmere.Engine;
using Xunit;

public sealed class AssetBundleTests : IDisposable
{
    private readonly PlayedGame game = new("EmptyScene");

    private static AssetBundleManager Bundles => AssetBundleManager.Instance;

    private static AssetBundleSettings Settings => AssetBundleSettings.Current;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(AssetBundleLoadMode.LoadFromFile, false)]
    [InlineData(AssetBundleLoadMode.LoadFromFileAsync, false)]
    [InlineData(AssetBundleLoadMode.LoadFromWWW, false)]
    [InlineData(AssetBundleLoadMode.LoadFromWWW, true)]
    public void Switched_on_the_loader_takes_a_picture_from_a_bundle_that_the_builder_made(AssetBundleLoadMode mode, bool isCached)
    {
        (Settings.LoadMode, Settings.LoadFromCache) = (mode, isCached);
        Sprite? loaded = null;
        // Asked for before LoadOriginalAssets is turned off, so this callback must not run, not
        // even while Settle finishes the second request.
        ResourcesLoader.Instance.Load<Sprite>("Props/Laurel", _ => Assert.Fail("The road is set aside."));

        ResourcesLoader.Instance.LoadOriginalAssets = false;
        ResourcesLoader.Instance.Load<Sprite>("Props/Laurel", sprite => loaded = sprite);
        Settle();

        var own = SpriteSets.Current.Get("Hud", "Laurel")!;
        Assert.True(loaded.IsAlive());
        Assert.Equal((own.Width, own.Height, own.Source.Size), (loaded.Width, loaded.Height, loaded.Source.Size));
        // The bundle has left the table while its picture is still alive, so letting go of a
        // bundle after a load must not destroy what was handed out.
        Assert.Null(Bundles.AllBundles["props/laurel.assets"]);
    }

    [Fact]
    public void A_bundle_stays_while_it_is_used_retained_or_within_its_grace()
    {
        var laurel = Take("props/laurel");
        Assert.Same(laurel, Take("props/laurel"));
        // Two takes and one immediate unload leave one use, so the bundle has to stay.
        laurel.Unload(delay: false);
        Assert.True(IsLoaded("props/laurel"));

        // Asked for again within its grace, it holds what it needs exactly once.
        laurel.Unload(delay: true);
        game.Wait(20);
        var rays = Take("props/rays");
        // Taking it again restarts the grace. Laurel is first released at 0 and again at 20, so it
        // is still loaded at 40 and gone at 51, which puts the grace between 20 and 31. The count
        // of 1 on rays is the test's own take: what laurel held of it has been given back.
        Take("props/laurel").Unload(delay: true);
        Take("ui/star").Unload(delay: true);
        game.Wait(20);
        Assert.True(IsLoaded("props/laurel"));
        game.Wait(11);
        Assert.Equal((false, true, 1), (IsLoaded("props/laurel"), IsLoaded("ui/star"), rays.refCount));

        Bundles.AddRetainBundleName("props/rays.assets");
        rays.Unload(delay: false);
        // The last use is gone without delay, yet the retained bundle can still give out a
        // picture. UnloadBundle then removes it in spite of the retention and destroys that
        // picture too.
        var taken = rays.assetBundle!.LoadAsset<Sprite>("rays")!;
        Bundles.UnloadBundle("props/rays.assets");
        Assert.False(taken.IsAlive() || IsLoaded("props/rays"));

        static AssetBundleInfo Take(string name) => Bundles.LoadBundle(name, AssetBundleType.AssetBundle, localized: false)!;

        static bool IsLoaded(string name) => Bundles.AllBundles[name + ".assets"] is not null;
    }

    /// <summary>
    /// The first language wins when it has the file, even at low quality; Map exists only for the
    /// second language and falls back to it. Without localization, low quality picks the _lod2 file
    /// and high quality the plain one. A name that the manifest lacks comes back in lower case with
    /// its own extension kept.
    /// </summary>
    [Theory]
    [InlineData("Art/Sign", true, QualityLevel.Low, "art/zh-tr/sign.assets")]
    [InlineData("Art/Map", true, QualityLevel.High, "art/zh-cn/map.assets")]
    [InlineData("Art/Sign", false, QualityLevel.Low, "art/sign_lod2.assets")]
    [InlineData("Art/Sign", false, QualityLevel.High, "art/sign.assets")]
    [InlineData("Art/Other.PNG", true, QualityLevel.Low, "art/other.PNG")]
    public void A_request_prefers_its_language_and_then_its_quality(string resource, bool localized, QualityLevel quality, string file)
    {
        OwnFolder("art/zh-tr/sign.assets\nart/zh-cn/sign.assets\nart/zh-cn/map.assets\nart/sign_lod2.assets");
        Settings.SetCurrentLanguage("zh-TR", "zh-CN");
        QualityUtil.Current.SetQualityLevel(quality);

        Assert.Equal(file, Bundles.GetBundleFilename(resource, AssetBundleType.AssetBundle, localized));
    }

    [Fact]
    public void What_is_missing_or_damaged_is_told_and_holds_nothing_up()
    {
        string folder = OwnFolder("torn.assets");
        // The manifest lists this bundle, but its content cannot be read as one, unlike "unknown",
        // which is not listed at all.
        File.WriteAllText(folder + "torn.assets", "no archive");
        File.WriteAllText(folder + "note.txt", "hello");
        (Settings.LoadMode, ResourcesLoader.Instance.LoadOriginalAssets) = (AssetBundleLoadMode.LoadFromWWW, false);
        game.Expect("LoadAsset: bundle is null :");
        (string? note, string? none) = (null, "unanswered");

        ResourcesLoader.Instance.Load<Sprite>("torn", _ => Assert.Fail("There is no such picture."));
        ResourcesLoader.Instance.Load<Sprite>("unknown", _ => Assert.Fail("There is no such bundle."));
        Bundles.LoadText("Note.txt", text => note = text);
        // The callback must come even for a missing file, with null; the starting value
        // "unanswered" tells that apart from no call.
        Bundles.LoadText("gone.txt", text => none = text);
        Settle();

        Assert.Equal(("hello", null), (note, none));
        Assert.Null(Bundles.AllBundles["torn.assets"]);
    }

    /// <summary>
    /// Writes an index bundle that holds only the manifest, one bundle name to a line, into the
    /// game's data folder. The path keeps its closing slash, because file names are simply appended
    /// to it.
    /// </summary>
    private static string OwnFolder(string manifest)
    {
        var index = new AssetBundle();
        index.Add(AssetBundleSettings.ManifestAsset, manifest);
        Settings.streamingAssetsPath = DataFolder.Current + "/";
        File.WriteAllBytes(Settings.streamingAssetsPath + AssetBundleSettings.FolderName, index.Write());
        return Settings.streamingAssetsPath;
    }

    private void Settle()
    {
        // Workers finish first, then a little game time lets the loading routines pick up their
        // results. The limit of 20 rounds turns a load that hangs into a failed assertion.
        for (int i = 0; i < 20 && Bundles.RoutineLoadCount > 0; i++)
        {
            GameContext.Current.Get<WorkerPool>().WaitUntilIdle();
            game.Wait(0.1);
        }

        Assert.Equal(0, Bundles.RoutineLoadCount);
    }
}
