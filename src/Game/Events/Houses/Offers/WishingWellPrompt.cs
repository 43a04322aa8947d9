namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Takes a card and gives another. Nothing is paid before the card is chosen.</summary>
public sealed class WishingWellPrompt(GridData cell) : HouseOffer(cell)
{
    public override int CostPrice => Settings.WishingWellCostPrice;

    /// <summary>Looking into the well is free; the choice of the card asks for the gold.</summary>
    public override string? Refusal => null;

    /// <summary>In the tale told backwards, leaving asks once more.</summary>
    public bool AsksBeforeLeaving { get; } = DataCenter.Instance.IsFlipMode();

    protected override void Fulfil() => Finish(done => new ExchangePickPrompt(CostPrice, Exchange).Ask(done));

    private void Exchange(int card)
    {
        var well = Cell.wishingWellData ??= new GridData.WishingWellData();
        if (well.reseultCardId == card || well.reseultCardId == 0)
        {
            well.reseultCardId = ExchangePickPrompt.Draw(card, isUseSeed: false);
        }

        if (well.reseultCardId == 0)
        {
            // The well has nothing to give, and spits the gold out again.
            Run.AddCoin(CostPrice);
            return;
        }

        RunSave.AsOne(
            done =>
            {
                ExchangePickPrompt.Swap(card, well.reseultCardId, checkAch: true);
                MapDataExtern.SetEmpty(Cell);
                done();
            },
            null);
    }
}
