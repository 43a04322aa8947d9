namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>A new card for the deck. With a battle's result, the offer may be exchanged for the next one that it holds.</summary>
public sealed class CardChoicePrompt(IReadOnlyList<int> offered, BattleResult? result = null) : CardOfferPrompt(offered)
{
    public bool CanReroll =>
        result is { RefreshCardChance: > 0, rewardCards.Count: > CardManager.MaxShowCardNum }
        && JobDataIncrement.IsOpenRefreshCard(Run.Job);

    public int CostCoin => Run.Hero.refreshCardCost is not 0 and var own ? own : ConfigureManager.Instance.defaultConfig.RefreshCardCost;

    public override IEnumerable<Answer> Answers =>
        CanReroll && Run.Hero.coin >= CostCoin ? base.Answers.Append(new Answer(nameof(Reroll), () => Reroll())) : base.Answers;

    private static PlayerData Run => PlayerData.Instance;

    public bool Reroll()
    {
        if (!IsOpen || !CanReroll || !Run.TryPay(CostCoin))
        {
            return false;
        }

        result!.rewardCards.RemoveRange(0, CardManager.MaxShowCardNum);
        result.RefreshCardChance--;
        Run.Hero.RefreshCardNum--;
        Run.SaveData();
        NotifyChanged();
        return true;
    }

    // Saved before it is shown: the choice is made.
    protected override void Apply(int card, Action done)
    {
        CardManager.Instance.AddCard(card, isNeedPop: false, null);
        Run.SaveData();
        new CardGainNotice(card) { IsPicked = true }.Ask(done);
    }
}
