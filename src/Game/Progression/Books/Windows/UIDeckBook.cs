/*
 * Draws the cells of the card book and a panel with the details of one card. The base class calls
 * ShowEntry to fill a cell and Pick on a click, and both send a met card through AsOwned, so cell
 * and panel agree on the card. ShowCard opens the panel with one card or with a card and its
 * upgrade; HideCard or the back key closes it.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The book of cards. A card that was met can be taken out, and is then shown beside its upgrade.</summary>
[TemplatePath("PopWindow/UIDeckBook")]
public sealed class UIDeckBook : UIHandBookPanelBase
{
    public SceneObject DescPanel { get; set; } = null!;

    public LocalizedText DescTitle { get; set; } = null!;

    public CardItem LeftCard { get; set; } = null!;

    public CardItem RightCard { get; set; } = null!;

    public List<SceneObject> ShowInUpgradeCard { get; set; } = [];

    public override BookType Type => BookType.DeckBook;

    public void ShowCard(int cardId)
    {
        if (Tables.GetNewCard(cardId) is not { } card)
        {
            return;
        }

        // A nextLvCard of 0 or less means that there is no upgrade, and the right half stays
        // hidden.
        bool isCanUpgradeCard = card.nextLvCard > 0;
        DescPanel.SetActive(true);
        ShowInUpgradeCard.ForEach(part => part.SetActive(isCanUpgradeCard));
        DescTitle.SetTextByKey(isCanUpgradeCard ? "UIViewCardLevelUp" : "UITalentViewDetail");
        // Only one card carries its explanation: the left one when it stands alone, otherwise the
        // upgrade.
        Lay(LeftCard, cardId, isExplained: !isCanUpgradeCard);
        if (isCanUpgradeCard)
        {
            Lay(RightCard, card.nextLvCard, isExplained: true);
        }
    }

    public void HideCard() => DescPanel.SetActive(false);

    /// <summary>
    /// With the panel open, the key closes just the panel and counts as used; the next press goes
    /// to the book itself.
    /// </summary>
    public override bool OnBackKey()
    {
        if (!DescPanel.ActiveSelf)
        {
            return base.OnBackKey();
        }

        HideCard();
        return true;
    }

    protected override void ShowEntry(SceneObject cell, BookEntry entry)
    {
        var card = cell.Need<CardItem>("Holder/Card");
        // Set for met and locked alike, as a reused cell may last have held the other kind.
        cell.Get<Button>()!.Interactable = entry.IsUnlock;
        if (entry.IsUnlock)
        {
            card.ShowCard(AsOwned(entry));
        }
        else
        {
            // A locked card is shown by its own id, without the exchange that AsOwned makes.
            card.ShowLock(entry.Id, needLockDes: true, HideDes: false);
        }
    }

    protected override void Pick(BookEntry entry) => ShowCard(AsOwned(entry));

    // A talent may have put a better card in its place.
    private static int AsOwned(BookEntry entry) => CardManager.ExecuteAdvancedCardInCardBook(entry.Id);

    private static void Lay(CardItem place, int cardId, bool isExplained)
    {
        place.ShowCard(cardId);
        place.CloseClickDetailPanel();
        place.ExtraDescSetActive(isExplained);
    }
}
