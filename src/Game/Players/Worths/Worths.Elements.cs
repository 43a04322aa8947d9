namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

// Elements are worth only what they make of the arcane cards.
internal sealed partial class Worths
{
    private const float ElementPoint = 5;

    // Trading loses elements, so it waits for the boss, or until so many would be left over anyway.
    private const int ElementsToSpare = 3;

    // What a floor still brings, and what an arcane card that is found on the way asks for.
    private const int ElementsOfFloor = 11;
    private const int ElementsOfInfusion = 6;
    private const float ShareOfPromise = 0.75f;

    private static Elements Stock => Hero.ElementsNum ?? new Elements();

    /// <summary>The best infusion that is to be had now, if there is any.</summary>
    public Infusion? NextInfusion()
    {
        bool isUrgent = MapDataManager.Instance.Visit is { Boss.IsAwake: true };
        var plans = (
            from arcane in HeroExtern.GetAllArcaneCard(Hero).Distinct()
            from form in ElementPrompt.FormsOf(arcane)
            select Infusion.Plan(arcane, form, Stock) into plan
            where plan is not null && (plan.Trades.Count == 0 || isUrgent || Infusion.Total(Stock) - plan.Cost >= ElementsToSpare)
            select plan).ToList();
        appraiser.Try(plans.SelectMany(static plan => new[] { plan.Arcane, plan.Form.id }));
        return plans.MaxBy(plan => Change(plan.Arcane, plan.Form.id) - (ElementPoint * plan.Cost));
    }

    /// <summary>What an arcane card will gain by its best form, if the elements to come suffice for it beside the deck's others.</summary>
    private float Promise(int card)
    {
        if (Tables.GetNewCard(card)?.IsArcaneCard() != true)
        {
            return 0;
        }

        var run = PlayerData.Instance;
        float floorsLeft = (run.currentChapter?.dungeons.Count ?? 0) - run.Floor.level + 0.5f;
        float supply = Infusion.Total(Stock) + (ElementsOfFloor * floorsLeft)
            - (ElementsOfInfusion * HeroExtern.GetAllArcaneCard(Hero).Count(held => held != card));
        var forms = ElementPrompt.FormsOf(card).Select(static form => form.id).ToList();
        appraiser.Try(forms);
        return ShareOfPromise * float.Clamp(supply / ElementsOfInfusion, 0, 1)
            * forms.Select(form => Change(card, form)).DefaultIfEmpty().Max();
    }
}
