/*
 * Offers the ways on after a defeat, or when the player considers giving up. Answers is worked out
 * from the hero's counters and the mode each time it is enumerated, and each answer leads to the
 * method of the same name. Those methods check their own conditions again before acting.
 * Subclasses can change the life on revival, the story, the return, the abandoning and the revival
 * itself.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>The hero has fallen, and may rise or go back in time; or the player thinks of giving up.</summary>
public class DefeatPrompt(bool isGiveUp) : Prompt
{
    public bool IsGiveUp { get; } = isGiveUp;

    /// <summary>Going back before the fight is on offer, whether or not a return is left.</summary>
    public bool OffersReturn => !IsGiveUp && !DataCenter.Instance.IsChanllengeMode();

    public int ReturnsLeft => PlayerData.Instance.Hero.BackBeforeBattleNum;

    /// <summary>
    /// Never negative: with a maximum of 2 and 3 revivals used, it gives 0. Giving up also gives 0,
    /// which keeps the revival out of that case.
    /// </summary>
    public int RevivalsLeft => IsGiveUp ? 0 : int.Max(0, ConfigureManager.Instance.defaultConfig.MaxResurgence - Fallen.resurgenceNum);

    /// <summary>
    /// Rounded up, so a share of 0.5 of 75 life shows 38.
    /// </summary>
    public virtual int LifeOnRevival => (int)MathF.Ceiling(ConfigureManager.Instance.defaultConfig.ResurgenceHpPeRcent * Fallen.maxhp);

    /// <summary>What ending the run banks; none outside the tales.</summary>
    public int? Meteors => DataCenter.Instance.IsNorMalMode() ? PlayerData.Instance.Hero.MeteorNum : null;

    /// <summary>The key of what the narrator says.</summary>
    public virtual string StoryKey => IsGiveUp ? "UIGiveUpStory" : "UILoseStory";

    /// <summary>
    /// During a fight the battle's own hero data counts; the run's hero stands in when no battle is
    /// set up.
    /// </summary>
    private static HeroData Fallen =>
        BattleDataCenter.Instance is { IsSetUp: true } battle ? battle.BattleDataPlayer.heroData : PlayerData.Instance.Hero;

    public override IEnumerable<Answer> Answers
    {
        get
        {
            yield return new Answer(nameof(Abandon), Abandon);
            if (RevivalsLeft > 0)
            {
                yield return new Answer(nameof(WatchAdToResurgence), WatchAdToResurgence);
            }

            if (OffersReturn && ReturnsLeft > 0)
            {
                yield return new Answer(nameof(BackBeforeBattle), BackBeforeBattle);
            }

            if (IsGiveUp)
            {
                yield return new Answer(nameof(Cancel), Cancel);
            }
        }
    }

    public void WatchAdToResurgence()
    {
        if (!IsOpen)
        {
            return;
        }

        if (RevivalsLeft == 0)
        {
            Refuse("UITipNoChanceResurgence");
            Debug.Log("看广告复活的次数已经用完");
            return;
        }

        var videos = AdSdkManager.Instance;
        videos.RewardDesc = "失败面板看广告复活";
        // The callback is set before the video starts, and the hero revives only when it is
        // called, not when PlayAd returns.
        videos.OnSuccessWatch = () => Finish(done =>
        {
            Revive();
            done();
        });
        videos.PlayAd(AdType.RewardVideo);
    }

    public virtual void BackBeforeBattle()
    {
        if (IsOpen && OffersReturn)
        {
            RunRoads.ReadBeforeBattle();
        }
    }

    /// <summary>
    /// Unlike the revival, this step does not call the callback it is given; control passes to
    /// RunRoads.GiveUp.
    /// </summary>
    public virtual void Abandon() => Finish(static _ => RunRoads.GiveUp());

    public void Cancel()
    {
        if (IsGiveUp)
        {
            Finish();
        }
    }

    /// <summary>
    /// Needs a live BattleDataCenter. It sends the share of life, not the rounded LifeOnRevival,
    /// and leaves the healing to whoever handles the event.
    /// </summary>
    protected virtual void Revive() =>
        BattleDataCenter.Instance.Events.Raise(
            new BattleEventPlayerReliveOpera(ConfigureManager.Instance.defaultConfig.ResurgenceHpPeRcent));
}
