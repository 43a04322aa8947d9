namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A way to make an element card of an arcane one: first the trades for what is missing, then the recipe.</summary>
public sealed record Infusion(int Arcane, NewCard Form, IReadOnlyList<ElementTrade> Trades)
{
    /// <summary>How many elements it takes in all; each trade loses one.</summary>
    public int Cost => Total(Form.GetElementsRecipe()) + Trades.Count;

    public static int Total(Elements elements) => elements.Fire + elements.Ice + elements.Electrical + elements.Dark;

    /// <summary>None when no trading makes the stock enough.</summary>
    public static Infusion? Plan(int arcane, NewCard form, Elements stock)
    {
        var left = ElementsExtern.DecreaseElements(stock, form.GetElementsRecipe());
        List<ElementTrade> trades = [];
        foreach (var missing in ElementTrade.Kinds)
        {
            while (left.Count(missing) < 0)
            {
                if (TakeSpare() is not { } first || TakeSpare() is not { } second)
                {
                    return null;
                }

                trades.Add(first <= second ? new(first, second, missing) : new(second, first, missing));
                left = ElementsExtern.SumElements(left, ElementsExtern.Of(missing, 1));
            }
        }

        return left.Dark < 0 ? null : new Infusion(arcane, form, trades);

        ElementType? TakeSpare()
        {
            var most = ElementTrade.Kinds.MaxBy(left.Count);
            left = ElementsExtern.DecreaseElements(left, ElementsExtern.Of(most, 1));
            return left.Count(most) >= 0 ? most : null;
        }
    }
}
