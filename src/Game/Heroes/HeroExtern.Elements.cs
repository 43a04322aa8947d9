/*
 * Draws elements for a hero, adds them to his stock, and spends them as a payment or in an
 * exchange. An exchange goes through TryElements first and reaches AddElements only once that has
 * paid; TryElements in turn asks IsFitElementRecipe before it takes anything. Gains and payments
 * both end in SetElements, which stores the new amounts and raises the change event.
 * RandomElements only returns its draw, so the hero has nothing more until a caller adds it.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

public static partial class HeroExtern
{
    /// <summary>Draws elements for the hero; the more it holds of one, the more often that one comes.</summary>
    public static Elements RandomElements(HeroData hero, int count)
    {
        float step = ConfigureManager.Instance.defaultConfig.ElementsWeighIncremence;
        var weights = hero.ElementsWeighIncrement ?? new Elements();
        var held = hero.ElementsNum ?? new Elements();
        List<int> kinds = [0, 1, 2, 3];
        // The stock is read once, before the first draw, so elements drawn here don't raise the
        // chances of later draws in the same call.
        List<int> chances =
        [
            Chance(weights.Fire, held.Fire), Chance(weights.Ice, held.Ice),
            Chance(weights.Electrical, held.Electrical), Chance(weights.Dark, held.Dark),
        ];
        int[] drawn = new int[kinds.Count];
        for (int i = 0; i < count; i++)
        {
            drawn[kinds.RandomPop(chances)]++;
        }

        return new Elements { Fire = drawn[0], Ice = drawn[1], Electrical = drawn[2], Dark = drawn[3] };

        // The cast drops the fraction: with weight 10, step 0.5 and 3 held, the chance is 10 + 1 =
        // 11.
        int Chance(int weight, int number) => weight + (int)(step * number);
    }

    /// <summary>Amounts below 0 are left out.</summary>
    public static void AddElements(HeroData hero, Elements info) =>
        SetElements(hero, ElementsExtern.Combine(hero.ElementsNum ?? new Elements(), info, static (held, add) => held + int.Max(0, add)));

    public static bool IsFitElementRecipe(HeroData hero, Elements info) =>
        ElementsExtern.DecreaseElements(hero.ElementsNum ?? new Elements(), info)
            is { Fire: >= 0, Ice: >= 0, Electrical: >= 0, Dark: >= 0 };

    /// <summary>Pays with elements, if the hero has them all.</summary>
    public static bool TryElements(HeroData hero, Elements info)
    {
        if (!IsFitElementRecipe(hero, info))
        {
            return false;
        }

        SetElements(hero, ElementsExtern.DecreaseElements(hero.ElementsNum ?? new Elements(), info));
        return true;
    }

    public static bool TryChangeElement(HeroData hero, Elements cost, Elements add)
    {
        if (!TryElements(hero, cost))
        {
            return false;
        }

        AddElements(hero, add);
        return true;
    }

    /// <summary>
    /// The type is checked before the payment, so a value outside Fire to Dark costs the hero
    /// nothing.
    /// </summary>
    public static bool TryChangeElement(HeroData hero, Elements cost, ElementType type, int addNum) =>
        type is >= ElementType.Fire and <= ElementType.Dark && TryChangeElement(hero, cost, ElementsExtern.Of(type, addNum));

    private static void SetElements(HeroData hero, Elements elements)
    {
        hero.ElementsNum = elements;
        // Raised after the assignment, so that a listener reading the hero finds the new amounts.
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnElementChange);
    }
}
