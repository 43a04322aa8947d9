namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Sells the one rune that was put into its cell, unseen.</summary>
public sealed class RuneShopPrompt(GridData cell) : HouseOffer(cell)
{
    private readonly int rune = cell.runeShopData?.resultRuneId ?? 0;

    public override int CostPrice => Settings.RuneShopCostPrice;

    public override string? Refusal => base.Refusal ?? RuneRefusal(rune);

    /// <summary>Asked before the price is taken: the hero may have found or outgrown the same rune since the shop was stocked.</summary>
    internal static string? RuneRefusal(int rune) =>
        rune != 0 && ConfigureManager.Instance.GetRune(rune) is { } row && (row.IsRepetition != 0 || !JobDataRune.IsHaveRune(Run.Job, rune))
            ? RuneManager.Instance.WhyUseless(row)
            : "house_rune_refused";

    protected override void Fulfil() => Settle(done => JobDataRune.EnSockPicked(Run.Job, rune, done));
}
