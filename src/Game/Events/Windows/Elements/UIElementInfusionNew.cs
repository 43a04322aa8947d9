/*
 * Offers, for the arcane card in focus, one row for each form it can become, with the recipe as
 * the button's caption. Show fills the list, whose Focused event leads to FreshElementCards; a
 * press on a row goes through Infuse to the prompt. The rows are kept in offers and destroyed
 * before a new set is laid.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The deck's arcane cards, and for the one in focus all that it can become.</summary>
public sealed class UIElementInfusionNew : Component, IInterfaceElement
{
    private const float FormWidth = CardFace.Width + 18;

    private readonly List<ChoseCardItem> offers = [];
    private ElementPrompt? prompt;

    public DeckList List { get; set; } = null!;

    public ChoseCardItem ElementCardItem { get; set; } = null!;

    public SceneObject TipNoArcaneCard { get; set; } = null!;

    public SceneObject Forms { get; set; } = null!;

    /// <summary>The room on the desk: the forms shrink until all lie side by side, for they are there to be compared.</summary>
    public float FormsWidth { get; set; }

    public void Show(ElementPrompt shown)
    {
        // A null prompt marks the first Show, so the handler is added once; added at each Show it
        // would run several times for one focus.
        if (prompt is null)
        {
            List.Focused += FreshElementCards;
        }

        prompt = shown;
        // Cleared here as well, so that no old rows are left if the list brings no card into
        // focus.
        ClearOffers();
        List.FreshSlot(DeckList.PrayersFirst(shown.ArcaneCard));
        TipNoArcaneCard.SetActive(List.CurCardId == 0);
    }

    private void FreshElementCards(int arcaneCard)
    {
        ClearOffers();
        foreach (var form in ElementPrompt.FormsOf(arcaneCard))
        {
            var offer = OfferRow.Lay(ElementCardItem, "Offer" + offers.Count, () => Infuse(arcaneCard, form)).InitCard(form.id);
            offer.BuyBtn.Show(ElementText.Recipe(form.GetElementsRecipe()), form.CanUpgradeThisElementsCard());
            // Must follow Show, which gives a refused caption the refused colour. Recipe already
            // greys the elements that are lacking, and the rest should stay readable.
            offer.BuyBtn.Caption.Color = ColorClass.colorCanBuy;
            offers.Add(offer);
        }

        // Forms 1000 wide in a room of 800 are scaled to 0.8. With no forms a positive width
        // divided by zero is infinity, and Min keeps the scale at 1.
        Forms.LocalScale = new Vector3(float.Min(1, FormsWidth / (offers.Count * FormWidth)));
    }

    private void Infuse(int arcaneCard, NewCard form)
    {
        // Only the sound hangs on this check; a form that can't be paid for is passed to the
        // prompt too.
        if (form.CanUpgradeThisElementsCard())
        {
            AudioManager.Shot("CardLevelUp");
        }

        prompt!.Infuse(arcaneCard, form.id);
    }

    private void ClearOffers()
    {
        offers.ForEach(static offer => offer.Object.Destroy());
        offers.Clear();
    }
}
