/*
 * These tests run services around the game in a played scene: sharing pictures, asking for
 * identity, rewarded videos and the free video button. PlayedGame sets up the stage and plays
 * scripted taps and waits, while the services are reached through singletons and the current
 * GameContext. A test therefore opens its game first, then replaces a service or clock, and then
 * triggers the action.
 */
namespace Dusmere.Game.Tests;

using System;
using System.IO;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.Game.Tests.App;
using Dusmere.Social;
using Xunit;

public sealed class SpareServiceTests
{
    /// <summary>
    /// Read anew at each use, as the stored path changes with a share.
    /// </summary>
    private static string LastShared => Preferences.Current.GetString(OrvNativeShare.key_lastSavedShareImgPath);

    [Fact]
    public void A_share_saves_a_picture_of_its_window_and_deletes_only_the_picture_before()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        string precious = Path.Combine(DataFolder.Current, "SharedImg_mine.png");
        File.WriteAllText(precious, "");
        // The stored path passes through the cache folder and leaves it again by "..". Judged by
        // its text it lies in the cache; once resolved it is the player's own file, which must
        // survive.
        Preferences.Current.SetString(
            OrvNativeShare.key_lastSavedShareImgPath,
            Path.Combine(DataFolder.Current, "cache", "..", "SharedImg_mine.png"));
        var clock = new TestClock();
        GameContext.Current.Set<TimeProvider>(clock);

        EventCenter.instance.Raise(new EventGetTreasure(new QellData.Item { Id = 201 }));
        game.Play("until UIShare 0.1\ngone UIShare 0.5");
        // Picture names are exact to the second, so without this step both shares would get the
        // same name and the deletion of the first could not be seen.
        clock.Now = clock.Now.AddSeconds(1);
        OrvNativeShare.Instance.SharePopWnd<UIPassShare>(" ");
        game.Play("until UIPassShare 0.1\ngone UIPassShare 0.5");

        Assert.True(File.Exists(precious));
        // Exactly one file may be left: the second share has removed the picture of the first and
        // stored its own path.
        Assert.Equal([LastShared], Directory.GetFiles(Path.Combine(DataFolder.Current, "cache")));
        Assert.EndsWith("SharedImg_2026-03-05-12-00-01.png", LastShared, StringComparison.Ordinal);
        // The text comes from the first share. The second passed a blank, which must leave the
        // clipboard as it was.
        Assert.Equal(LocalizationManager.Instance.GetString("GetTreasure"), game.Host.Clipboard);

        // The header's colour type: three channels.
        Assert.Equal(2, File.ReadAllBytes(LastShared)[25]);
    }

    [Fact]
    public void Who_has_not_said_who_he_is_may_play_as_a_guest_and_is_then_asked_at_the_shop_only()
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        var limits = AntiAddictionManager.Instance;

        limits.PopCertificationPanel(TriggerCertificationFrom.FirstEnter);
        // The first prompt is answered with the right button and the next with the left, which
        // leaves him a guest with no window open.
        game.Play("wait 0.5\ntap BtnRight\nwait 0.5\ntap BtnLeft\nwait 0.5");
        limits.PopCertificationPanel(TriggerCertificationFrom.FirstEnter);
        Assert.Equal((AntiLevel.GuestMode, 0), (limits.LimitLevel, PlayedGame.Windows.Count));

        // The same call as before with a different origin: as a guest he is now asked again, and
        // the right button leads on to the certificate panel.
        limits.PopCertificationPanel(TriggerCertificationFrom.FromShop);
        game.Play("wait 0.5\ntap BtnRight\nuntil UICertificatePanel 1");
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_video_is_loaded_before_it_is_shown_and_pays_only_when_watched(bool isWatched, int paid)
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        ServiceSettings.Current.VideoAppId = "V1";
        GameContext.Current.Set<IRewardedVideoService>(new Videos(isWatched));
        int granted = 0;
        AdSdkManager.Instance.OnSuccessWatch = () => granted++;

        RewardedVideoSdkManager.Instance.ShowVideo();

        // Whether or not the video was watched to the end, another must be ready afterwards and
        // the back key free again. Just the payment depends on isWatched.
        Assert.Equal((paid, true, false), (granted, RewardedVideoSdkManager.Instance.IsReady(), PlayedGame.Windows.IsBackKeyBlocked));
    }

    [Fact]
    public void The_free_video_button_counts_down_to_the_limit_of_the_day()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var account = AccountDataManager.Instance.AccountData;
        int limit = AccountDataExtern.GetFreeAdNum(account);
        var holder = new SceneObject("Free");
        var price = new SceneObject("TextPrice", holder).Add<Label>();
        var button = holder.Add<Button>();
        holder.Add<ADAddlistener>();

        // Runs one round more than the limit. With a limit of 3 the label shows 3, 2, 1 and 0, and
        // the click at 0 must not count.
        for (int i = 0; i <= limit; i++)
        {
            Assert.Contains($"{limit - i}", price.Text, StringComparison.Ordinal);
            button.Click.Invoke();
        }

        Assert.Equal((limit, ColorClass.colorNotBuy), (account.adNumToday, price.Color));
        // After all those clicks one handler may be registered. If handlers piled up, a single
        // finished video would be paid several times.
        Assert.Single(Travik.TravikManager.Instance.OnPlayVideoOver!.GetInvocationList());
    }

    /// <summary>
    /// Stands in for the video service and answers within the call, so the test needs no waiting.
    /// HasVideo is true from Load until Clean, which lets the test see whether a new video was
    /// fetched after the show.
    /// </summary>
    private sealed class Videos(bool isWatched) : IRewardedVideoService
    {
        private bool isLoaded;

        public void Start(string appId, string appKey, Action<string?> whenStarted) => whenStarted(null);

        public bool HasVideo(string placement) => isLoaded;

        public void Load(string placement, Action onLoaded, Action<string> onFail)
        {
            isLoaded = true;
            onLoaded();
        }

        public void Show(string placement, Action<bool> onClosed, Action<string> onFail) => onClosed(isWatched);

        public void Clean(string placement) => isLoaded = false;
    }
}
