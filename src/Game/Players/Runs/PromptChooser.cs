/*
 * Picks the answer of a prompt with the highest worth in gold after its price. Choose first has
 * the appraiser try the cards in question together, then Worth sends each answer to the rule for
 * its kind of prompt. Those rules take their figures from the shared Worths, while Price turns
 * coins into what they mean to the hero at that moment. Since walking away counts 0, any offer
 * with a negative balance loses to it.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Gives each answer of a prompt a worth in gold, its price taken off. Walking away is worth nothing.</summary>
internal sealed class PromptChooser(Appraiser appraiser, Worths worths)
{
    /// <summary>
    /// Lower than any real worth, but no ban: if all answers are worth this, MaxBy still returns
    /// the first.
    /// </summary>
    private const float Never = float.MinValue;
    private const int PriceOfAPool = 35;
    private const float Thrift = 0.6f;
    /// <summary>
    /// Gold for each point of a soul's price. A soul for 5 points costs 10, or nothing once the
    /// hero holds 10 points or is on the last floor.
    /// </summary>
    private const float PsionicPoint = 2;

    private static PlayerData Run => PlayerData.Instance;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    public Answer Choose(Prompt prompt)
    {
        List<Answer> answers = [.. prompt.Answers];
        // A lone answer is returned unweighed, which spares the sparring fight and also gets past
        // houses that Worth would reject.
        if (answers.Count == 1)
        {
            return answers[0];
        }

        // One fight serves all these cards; asked for one at a time, each unknown card would need
        // its own.
        appraiser.Try(CardsOf(prompt));
        return answers.MaxBy(answer => answer.Verb is nameof(HousePrompt.Leave) or nameof(DeckPickPrompt.Skip) ? 0 : Worth(prompt, answer));
    }

    /// <summary>
    /// Upgrades are tried as the card they lead to, or as the card itself where there is no next
    /// level. The deck joins in where its own cards are weighed or compared.
    /// </summary>
    private static IEnumerable<int> CardsOf(Prompt prompt) => prompt switch
    {
        CardOfferPrompt offer => [.. offer.CardsResult, .. Run.Hero.cards],
        UpgradePickPrompt pick => [.. pick.Cards.Select(card => Tables.GetNewCard(card)?.nextLvCard ?? card), .. Run.Hero.cards],
        LevelAwardPrompt =>
        [
            .. Run.Hero.cards.Select(static card => Tables.GetNewCard(card)?.nextLvCard ?? 0).Where(static card => card > 0),
            .. Run.Hero.cards,
        ],
        ShopPrompt { isCardShop: true } shop =>
            shop.Offers.Where(offer => offer.func == (int)cardFunction.Card).Select(offer => offer.ShopID),
        _ => [],
    };

    // Gold is worth little when no shop will follow, and the last of it is kept for a pool.
    private static float Price(int gold)
    {
        bool isLastCall = Run.Floor.level >= Run.currentChapter!.dungeons.Count && MapDataManager.Instance.Visit is { Boss.IsAwake: true };
        // The reserve is checked before wealth. With 100 coins, a price of 70 would leave 30,
        // under the 35 kept back, and counts as 84; a price of 50 counts as 30. With 250 coins, 50
        // counts as only 17.5.
        return gold * (isLastCall ? 0.1f : Run.Hero.coin - gold < PriceOfAPool ? 1.2f : Run.Hero.coin > 200 ? 0.35f : Thrift);
    }

    private static NotSupportedException Unknown(Prompt house) => new($"The player doesn't know what a {house.GetType().Name} is worth.");

    /// <summary>
    /// Trades come before the infusion: while any remain, only the first of them is a step. Without
    /// a plan nothing is, so leaving wins.
    /// </summary>
    private static bool IsStepOf(Infusion? plan, Answer answer) => plan switch
    {
        null => false,
        { Trades: [var trade, ..] } => answer.Verb == nameof(ElementPrompt.Exchange) && answer.Id == trade.Id,
        _ => answer.Verb == nameof(ElementPrompt.Infuse) && answer.Id == plan.Form.id,
    };

    // Psionic points are kept for a better soul only while they are scarce and another floor will follow.
    private static float PsionicPrice(int points) =>
        Run.Floor.level >= Run.currentChapter!.dungeons.Count || Run.Hero.psionicNum >= 2 * points ? 0 : PsionicPoint * points;

    /// <summary>
    /// The first matching arm decides, so narrow cases such as the reroll must stay above broader
    /// ones. Where Price is added instead of taken off, as in selling a rune, the same rates apply
    /// to income: coins mean most to a poor hero.
    /// </summary>
    private float Worth(Prompt prompt, Answer answer) => prompt switch
    {
        CardRemovalPrompt => worths.Removal(answer.Id),
        CardChoicePrompt choice when answer.Verb == nameof(choice.Reroll) => 20 - Price(choice.CostCoin),
        CardOfferPrompt or DiscoverPrompt => worths.Card(answer.Id),
        SoulCardPrompt soul => worths.Card(answer.Id) - PsionicPrice(soul.Price),
        DeckPickPrompt pick => Pick(pick, answer.Id),
        LevelRunePrompt => answer.Verb == nameof(LevelRunePrompt.Take) ? worths.Rune(answer.Id) : Never,
        LevelAwardPrompt level => answer.Verb == nameof(level.Pass) ? level.Gold : LevelAward(Tables.GetDropStaffConfig(answer.Id)!),
        ShopPrompt shop => Goods(shop.OfferAt(answer.Id)) - Price(ShopPrompt.PriceOf(shop.OfferAt(answer.Id))),
        ChestPrompt chest => Content(chest.Contents[answer.Id]),
        MedicineShopPrompt => Medicine(Tables.GetMedicament(answer.Id)!),
        MonasteryPrompt monks => answer.Verb == nameof(monks.RecoverHp)
            ? Worths.Life(MonasteryPrompt.RecoverHpvalue)
            : BestRemoval(),
        HouseOffer offer => Offer(offer) - Price(offer.CostPrice),
        RandomEventWorshipCardUIManager { WantsCard: true } => worths.Removal(answer.Id),
        RandomEventBaseUIManager story =>
            story.GetRuntime()?.GetChoiceGroups().ElementAtOrDefault(answer.Id) is { } button ? worths.Button(button) : 0,
        EquipShopPrompt => Price(Tables.GetRune(answer.Id)!.SellCost) - worths.Rune(answer.Id),
        HousePrompt => throw Unknown(prompt),
        ElementPrompt => IsStepOf(worths.NextInfusion(), answer) ? 1 : Never,

        // No second chances, and no meteors spent: the figures are those of the run itself.
        DefeatPrompt => answer.Verb == nameof(DefeatPrompt.Abandon) ? 0 : Never,
        Question or MedicineSwapPrompt => answer.Verb is nameof(Question.No) or nameof(MedicineSwapPrompt.Keep) ? 0 : Never,
        _ => 0,
    };

    /// <summary>
    /// An empty deck gives 0; otherwise the result may be negative if each removal would hurt.
    /// </summary>
    private float BestRemoval() => Run.Hero.cards.Select(worths.Removal).DefaultIfEmpty().Max();

    // What the deck itself would gain: the prompt stands between the hero and his very cards.
    private float LevelAward(DropStaff award) => (StaffType)award.type switch
    {
        StaffType.UpgradeCard => Run.Hero.cards.Select(worths.Upgrade).OrderDescending().Take(award.num).Sum(),
        StaffType.DeleteCard => Run.Hero.cards.Select(worths.Removal).OrderDescending().Take(award.num).Sum(),
        _ => worths.Award(award),
    };

    private float Pick(DeckPickPrompt pick, int card)
    {
        // A prompt without a price function is free.
        int price = pick.Price?.Invoke(card) ?? 0;
        // What he can't pay for gets Never, because Price only makes a dear card less attractive
        // and wouldn't rule it out.
        return price > Run.Hero.coin ? Never : -Price(price) + pick switch
        {
            UpgradePickPrompt => worths.Upgrade(card),
            RemovePickPrompt sale => worths.Removal(card) + (sale.DeleteDiscount > 0 ? 10 : 0),
            _ => worths.Card(card),
        };
    }

    /// <summary>
    /// Other goods count -1, so that even for free they rank below leaving.
    /// </summary>
    private float Goods(ShopData offer) => (cardFunction)offer.func switch
    {
        cardFunction.Card => worths.Card(offer.ShopID),
        cardFunction.Rune => worths.Rune(offer.ShopID),
        _ => -1,
    };

    /// <summary>
    /// Awards other than cards and runes lose 1, so one worth less than that stays in the chest.
    /// </summary>
    private float Content(GridData.ChestContent content) => (ChestContentType)content.type switch
    {
        ChestContentType.Card => worths.Card(content.id),
        ChestContentType.Rune => worths.Rune(content.id),
        _ => worths.Award(Tables.GetDropStaffConfig(content.id)) - 1,
    };

    // Taking a potion sends the other potions away, so it comes last.
    private float Medicine(Medicament row) =>
        (worths.Award((StaffType)row.effectType, row.effectValue) * (MedicineShopPrompt.IsPotion(row) ? 0.1f : 1)) - 1;

    /// <summary>
    /// These worths are gross, as the caller takes the price off. A rune shop returns its own
    /// price: at 50 coins and the usual rate it nets 50 - 30 = 20, but -10 when paying would break
    /// into the reserve. Healing counts double here, unlike in a monastery.
    /// </summary>
    private float Offer(HouseOffer offer) => offer switch
    {
        HealthPoolPrompt pool => 2 * Worths.Life(pool.Heal),
        ChancelPrompt => worths.Award(StaffType.exp, 2 * Run.Hero.level) + worths.Award(StaffType.maxhp, 3),
        RuneShopPrompt => offer.CostPrice,
        WatchTowerPrompt => 1,
        WishingWellPrompt => BestRemoval(),
        _ => throw Unknown(offer),
    };
}
