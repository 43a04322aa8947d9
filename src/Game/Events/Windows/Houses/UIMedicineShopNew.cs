/*
 * Lists the shop's medicines, one row for each. OnStarted lays the rows once and keeps them by
 * medicine; Show writes them anew, and those no longer among the prompt's goods are shown as
 * taken. A press on a row goes to the prompt's Take.
 */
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
            rows[medicine] = OfferRow.Lay(ItemPrefab, "Offer" + rows.Count, () => Prompt.Take(medicine));
        }

        base.OnStarted();
    }

    // Amounts follow the maximum life, which a medicine may just have raised.
    protected override void Show()
    {
        foreach (var (medicine, row) in rows)
        {
            if (Prompt.Goods.Contains(medicine))
            {
                // Whatever is not a potion counts as drunk on the spot, which decides both the
                // caption and the sound.
                bool isDrunk = !MedicineShopPrompt.IsPotion(medicine);
                bool isPossible = MedicineShopPrompt.Refusal(medicine) is null;
                row.showMedicine(medicine).BuyBtn.Show(Text(isDrunk ? "house_drink" : "house_take"), isPossible);
                // Set at each Show, since a refusal can come or go: a refused drink sounds like a
                // plain button. Without a ClickSound the assignment is skipped.
                row.BuyBtn.Button.Get<ClickSound>()?.Sound = isDrunk && isPossible ? "DrinkWater" : "Button";
            }
            else
            {
                row.ShowTaken();
            }
        }
    }
}
