namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>The shop that buys one of the hero's runes.</summary>
public sealed class EquipShopPrompt(GridData cell) : HousePrompt(cell)
{
    /// <summary>The hero's runes that fetch a price.</summary>
    public IReadOnlyList<ProtoConfig.Rune> Runes { get; } =
        [.. HeroExtern.GetAllRuneAndEquip(Hero).Select(ConfigureManager.Instance.GetRune).OfType<ProtoConfig.Rune>().Where(rune => rune.SellCost > 0)];

    protected override IEnumerable<Answer> Deals => Runes.Select(rune => new Answer(nameof(Sell), rune.ID, () => Sell(rune)));

    public void Sell(ProtoConfig.Rune rune)
    {
        if (Runes.Contains(rune))
        {
            Deal(isLast: true, done =>
            {
                if (!Hero.EquipRunes.Remove(rune.ID))
                {
                    Run.Job.startRune.Remove(rune.ID);
                }

                Run.AddCoin(rune.SellCost);
                MapDataExtern.SetEmpty(Cell);
                done();
            });
        }
    }
}
