namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Gifts for the start of the run, of which one can be bought for the account's star dust.</summary>
public abstract class GiftOfferPrompt(IEnumerable<int> gifts) : Prompt
{
    public IReadOnlyList<InitialReward> Gifts { get; } =
        [.. gifts.Select(ConfigureManager.Instance.GetInitialReward).OfType<InitialReward>()];

    public override IEnumerable<Answer> Answers =>
        Gifts.Where(CanBuy).Select(gift => new Answer(nameof(Buy), gift.ID, () => Buy(gift))).Append(new Answer(nameof(Skip), Skip));

    public static bool CanBuy(InitialReward gift) => AccountDataManager.Instance.GetStarDust() >= gift.Price;

    public void Buy(InitialReward gift)
    {
        if (!IsOpen || !Gifts.Contains(gift) || !(CanBuy(gift) || Refuse("starDustNotEnough")))
        {
            return;
        }

        Finish(done =>
        {
            // The run first: a game that is closed in between must not cost dust for nothing.
            var run = PlayerData.Instance;
            run.Hero.InitialRewardId = gift.ID;
            run.SaveData();
            AccountDataManager.Instance.TryUseStarDust(gift.Price);
            run.CheckHasInitialRewardToExcute(done);
        });
    }

    public void Skip() => Finish();
}

/// <summary>One gift, of which only the price is told.</summary>
public sealed class SealedGiftPrompt(int gift) : GiftOfferPrompt([gift]);

/// <summary>Several gifts by their names.</summary>
public sealed class GiftChoicePrompt(IEnumerable<int> gifts) : GiftOfferPrompt(gifts);
