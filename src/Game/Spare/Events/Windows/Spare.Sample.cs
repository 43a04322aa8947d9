/*
 * Builds sample situations for windows, each with a prompt or with values set on the window
 * directly. OlderHouseSample sets the hero's gold and life, makes a cell of the given kind, and
 * lets Visit stock it and wrap it in a prompt. Samples on other bases override MakePrompt, Prepare
 * or Fill where they need to. Stock is found in the loaded tables by a condition and not by fixed
 * ids, so a First that finds no fitting row throws.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>An older house, with a wounded hero who has some gold.</summary>
internal abstract class OlderHouseSample<T>(GridType kind) : PromptSample<T> where T : Window
{
    /// <summary>
    /// Sealed so that gold and life are set before Visit runs. Visit may still change them, as
    /// UILabShopSample does.
    /// </summary>
    protected sealed override Prompt MakePrompt()
    {
        (Run.Hero.coin, Run.Hero.hp) = (85, Run.Hero.maxhp / 2);
        return Visit(new GridData { gridType = kind });
    }

    protected abstract Prompt Visit(GridData cell);
}

internal sealed class UICardShopPanelSample() : OlderHouseSample<UICardShopPanel>(GridType.CardShop)
{
    /// <summary>
    /// Meant for the 85 gold set in MakePrompt: the card's own cost is at most 85, the rune's
    /// shopCost is above it, and the third offer is the dearest award. That award leaves func at
    /// its default. For the card and the rune the price shown comes from GetPrice, not from these
    /// fields.
    /// </summary>
    protected override Prompt Visit(GridData cell)
    {
        (cell.shop = new()).cards.AddRange(
        [
            new() { func = (int)cardFunction.Card, ShopID = SampleCards.All.First(static card => card.cost is > 0 and <= 85).id },
            new() { func = (int)cardFunction.Rune, ShopID = Tables.runeConfig.Values.First(static rune => rune.shopCost > 85).ID },
            new() { ShopID = Tables.dropStaffConfig.Values.MaxBy(static award => award.cost)!.ID },
        ]);
        return new SlotShopPrompt(cell);
    }
}

internal sealed class UILabShopSample() : OlderHouseSample<UILabShop>(GridType.AttributeShop)
{
    /// <summary>
    /// Three ids are taken because LeaveIfUnderstocked leaves the shop unless exactly three goods
    /// are found.
    /// </summary>
    protected override Prompt Visit(GridData cell)
    {
        (cell.lab = new()).medicamentIds.AddRange(Tables.GetAllMedicaments().Keys.Take(3));
        // Replaces the 85 that MakePrompt set just before this call. A tonic priced at 42 can
        // still be paid, one at 43 cannot.
        Run.Hero.coin = 42;
        return new LabShopPrompt(cell);
    }
}

internal sealed class UIChestTypePanelSample() : OlderHouseSample<UIChestTypePanel>(GridType.Chest)
{
    /// <summary>
    /// One thing of each kind for the sheet's three places. An entry of type -1 would make
    /// DiscardIfBlank empty the cell as the window starts.
    /// </summary>
    protected override Prompt Visit(GridData cell)
    {
        (cell.chest = new()).contents.AddRange(
        [
            new() { type = (int)ChestContentType.Card, id = SampleCards.Wordy.id },
            new() { type = (int)ChestContentType.DropStaff, id = Tables.dropStaffConfig.Keys.First() },
            new() { type = (int)ChestContentType.Rune, id = Tables.runeConfig.Values.First(static rune => rune.shopCost > 0).ID },
        ]);
        return new SingleTakeChestPrompt(cell);
    }
}

/// <summary>
/// The kind has to be Anvil, since Forge asks the door again only while the cell is still of that
/// kind.
/// </summary>
internal sealed class UISmithyPanelSample() : OlderHouseSample<UISmithyPanel>(GridType.Anvil)
{
    protected override Prompt Visit(GridData cell) => new SmithyPrompt(cell, addGold: 15);
}

internal sealed class UIBlackSmithPanelSample() : OlderHouseSample<UIBlackSmithPanel>(GridType.Anvil)
{
    protected override Prompt Visit(GridData cell) => new BlackSmithPrompt(cell, recoverHp: 12);
}

internal sealed class Build_HealthPoolSample() : HouseSample<Build_HealthPool>(GridType.HealthPool);

internal sealed class UIEquipShopStage2Sample() : OlderHouseSample<UIEquipShopPanel>(GridType.EquipShop)
{
    protected override Prompt Visit(GridData cell)
    {
        // Takes the first entry, so the sample hero must hold at least one rune or piece of
        // equipment, or the index throws. The same id goes to the prompt below.
        var pawned = new EquipChangeResult { choseId = HeroExtern.GetAllRuneAndEquip(Run.Hero)[0] };
        // Keeps at most the last five runes with a SellCost above 0; fewer in the table give a
        // shorter pool and no error.
        pawned.randomResultPool.AddRange(Tables.runeConfig.Values
            .Where(static rune => rune.SellCost > 0).TakeLast(5)
            .Select(static rune => rune.ID));
        (cell.equipShopData = new()).data.Add(pawned);
        return new EquipExchangePrompt(cell, pawned.choseId);
    }
}

internal sealed class UISellCardSample() : OlderHouseSample<UISellCard>(GridType.Monastery)
{
    protected override Prompt Visit(GridData cell) => new MonasterySalePrompt(cell);
}

internal sealed class UIForgetCardFreeSample : PromptSample<UIForgetCardFree>
{
    /// <summary>
    /// The spread copies the hero's cards into a new collection, so deleting from the deck does not
    /// change the list given to the prompt.
    /// </summary>
    protected override Prompt MakePrompt() => new RemovePickPrompt([.. Run.Hero.cards], static card =>
        CardManager.Instance.DeleteCard(card, isNotify: false, checkAch: true));

    /// <summary>
    /// Makes IsGift false, so the sample shows the window as no reward; left alone, it would count
    /// as one.
    /// </summary>
    protected override void Fill(UIForgetCardFree window) => window.isNotAward = true;
}

internal sealed class UIUpgradeCardFreeSample : PromptSample<UIUpgradeCardFree>
{
    /// <summary>
    /// Passing the method itself binds the CardManager instance when the prompt is made; the
    /// lambdas of the removal samples read it only when a card is picked.
    /// </summary>
    protected override Prompt MakePrompt() => new UpgradePickPrompt(Run.CanUpGradeCards(), CardManager.Instance.UpgradeCardBase);

    protected override void Fill(UIUpgradeCardFree window) => window.isNotAward = true;
}

internal sealed class UIDeleteCardPanelSample : PromptSample<UIDeleteCardPanel>
{
    protected override Prompt MakePrompt() => new RemovePickPrompt([.. Run.Hero.cards], static card =>
        CardManager.Instance.DeleteCard(card, isNotify: false, checkAch: true));
}

internal sealed class UIShopUpTypePanelSample : PromptSample<UIShopUpTypePanel>
{
    protected override Prompt MakePrompt() => new UpgradePickPrompt(Run.CanUpGradeCards(), CardManager.Instance.UpgradeCardBase);
}

internal sealed class Build_ShopSample : PieceSample;

internal abstract class CardServiceSample(CardProcess process, GridType house) : WindowSample<UICardView>
{
    public override SampleStage Stage => SampleStage.Run;

    /// <summary>
    /// Both values are needed: the window acts as a house's counter only if it has a cell and its
    /// process is DELETE or UPGRADE.
    /// </summary>
    protected override void Fill(UICardView window) => (window.process, window.grid) = (process, new GridData { gridType = house });
}

internal sealed class UICardViewDeleteSample() : CardServiceSample(CardProcess.DELETE, GridType.Monastery);

internal sealed class UICardViewUpgradeSample() : CardServiceSample(CardProcess.UPGRADE, GridType.Anvil);

internal sealed class UICardUpgradeConfirmSample : WindowSample<UICardUpgradeConfirm>
{
    /// <summary>
    /// The card must have a nextLvCard, because ShowCards displays that id beside it. With null for
    /// the action, Confirm only closes the window.
    /// </summary>
    protected override void Fill(UICardUpgradeConfirm window) =>
        window.ShowCards(SampleCards.All.First(static card => card.nextLvCard > 0), null);
}

internal sealed class UISlectElementCardSample : WindowSample<UISlectElementCard>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => PlayerData.Instance.Hero.ElementsNum = new Elements { Fire = 3, Ice = 1 };

    /// <summary>
    /// The list must be filled before the window starts, as OnStarted lays out its items from it.
    /// At most four cards are taken; those at places 1 and 3 are shifted by 120, which shows the
    /// zigzag.
    /// </summary>
    protected override void Fill(UISlectElementCard window) =>
        window.CardList.AddRange(SampleCards.All
            .Where(static card => card.ElementsRecipe.IsHasContent()).Take(4)
            .Select(static card => card.id));
}
