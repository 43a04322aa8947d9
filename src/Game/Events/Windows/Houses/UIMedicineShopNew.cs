namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>The hare's medicines, to be taken one by one.</summary>
[TemplatePath("PopWindow/UIMedicamentNew")]
public sealed class UIMedicineShopNew : HouseWindow<MedicineShopPrompt>
{
    private readonly Dictionary<Medicament, ChosePropItem> rows = [];

    public LocalizedText TalkText { get; set; } = null!;

    public ChosePropItem ItemPrefab { get; set; } = null!;

    protected override void OnStarted()
    {
        TalkText.SetTextByKey(Prompt.TalkKey);
        foreach (var medicine in Prompt.Goods)
        {
            rows[medicine] = OfferRow.Lay(ItemPrefab, "Offer" + rows.Count, () => Take(medicine));
        }

        base.OnStarted();
    }

    private void Take(Medicament medicine)
    {
        if (!MedicineShopPrompt.IsPotion(medicine) && MedicineShopPrompt.Refusal(medicine) is null)
        {
            AudioManager.Shot("DrinkWater");
        }

        Prompt.Take(medicine);
    }

    // Amounts follow the maximum life, which a medicine may just have raised.
    protected override void Show()
    {
        foreach (var (medicine, row) in rows)
        {
            if (Prompt.Goods.Contains(medicine))
            {
                row.showMedicine(medicine).BuyBtn.Show(Text(MedicineShopPrompt.IsPotion(medicine) ? "house_take" : "house_drink"), MedicineShopPrompt.Refusal(medicine) is null);
            }
            else
            {
                row.ShowTaken();
            }
        }
    }
}
