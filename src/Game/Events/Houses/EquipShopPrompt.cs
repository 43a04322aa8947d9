namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>The shop that buys one of the hero's runes.</summary>
public class EquipShopPrompt(GridData cell) : HousePrompt(cell)
{
    /// <summary>The hero's runes that fetch a price.</summary>
    public IReadOnlyList<ProtoConfig.Rune> ShowList { get; protected init; } = Sellable(HeroExtern.GetAllRuneAndEquip(Hero));

    public string TalkKey { get; protected init; } = "EquipShop_Talk1";

    protected override IEnumerable<Answer> Deals => ShowList.Select(rune => new Answer(nameof(Sell), rune.ID, () => Sell(rune)));

    public void Sell(ProtoConfig.Rune rune)
    {
        if (ShowList.Contains(rune))
        {
            Deal(isLast: true, done =>
            {
                int given = GivenFor(rune);
                if (!Hero.EquipRunes.Remove(given))
                {
                    Run.Job.startRune.Remove(given);
                }

                Run.AddCoin(rune.SellCost);
                MapDataExtern.SetEmpty(Cell);
                done();
            });
        }
    }

    protected static List<ProtoConfig.Rune> Sellable(IEnumerable<int> runes) =>
        [.. runes.Select(ConfigureManager.Instance.GetRune).OfType<ProtoConfig.Rune>().Where(rune => rune.SellCost > 0)];

    /// <summary>The rune that the hero parts with when this one is chosen.</summary>
    protected virtual int GivenFor(ProtoConfig.Rune chosen) => chosen.ID;
}
