namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A laboratory that sells one of three tonics a visit. Each works for some fights, and makes the next one dearer.</summary>
public sealed class LabShopPrompt(GridData cell) : HousePrompt(cell)
{
    private const int medCount = 3;

    public IReadOnlyList<Medicament> Goods { get; } =
        [.. (cell.lab?.medicamentIds ?? []).Select(ConfigureManager.Instance.GetMedicament).OfType<Medicament>()];

    protected override IEnumerable<Answer> Deals => Goods.Where(CanPay).Select(row => new Answer(nameof(Buy), row.ID, () => Buy(row)));

    public static int PriceOf(Medicament row) => row.basicPrice + (row.mulGlod * Hero.medcamentBuyNum);

    public static bool CanPay(Medicament row) => Hero.coin >= PriceOf(row);

    public void LeaveIfUnderstocked()
    {
        if (Goods.Count != medCount)
        {
            Debug.LogError("药剂商店药剂数量不足");
            Leave();
        }
    }

    public void Buy(Medicament row)
    {
        if (!Goods.Contains(row) || !Accepts(CanPay(row) ? null : NoGold))
        {
            return;
        }

        Deal(isLast: true, done =>
        {
            Run.AddCoin(-PriceOf(row));
            if (row.effect.ToIntList(';') is [int buff, int layer, int fights])
            {
                BuildingsShowMgr.Instance.ExcuteMedicamentEffect(buff, layer, fights, row.Boss);
                done();
            }
            else
            {
                // A row without a buff is a medicine of the newer kind; what was paid for must be given.
                Hero.medcamentBuyNum++;
                BuildingsShowMgr.Instance.GetStuffEffects((StaffType)row.effectType, row.effectValue, done);
            }
        });
    }
}
