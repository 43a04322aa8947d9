/*
 * Names the kind of advert that callers hand to AdSdkManager.PlayAd.
 */
namespace Dusmere.Game;

public enum AdType
{
    RewardVideo = 0,
    Interstitial = 1,
}
