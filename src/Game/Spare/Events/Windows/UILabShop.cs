/*
 * Shows a LabShopPrompt's goods at their current prices and passes a press on by its place.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>The hare's shelf of three, from the time when she asked for gold.</summary>
[TemplatePath("PopWindow/UILAB")]
public sealed class UILabShop : HouseWindow<LabShopPrompt>
{
    public List<MedicineItem> Slots { get; set; } = [];

    public LocalizedText TalkText { get; set; } = null!;

    /// <summary>
    /// The place counts in the order of Goods, which Show also follows; one beyond the last good
    /// throws.
    /// </summary>
    public void Buy(int place) => Prompt.Buy(Prompt.Goods[place]);

    protected override void Show()
    {
        TalkText.SetTextByKey(KeeperTalk.AnyOf(ConfigureManager.Instance.defaultConfig.LABNPC));
        foreach (var (slot, medicine) in Slots.Zip(Prompt.Goods))
        {
            slot.ShowItem(medicine, LabShopPrompt.PriceOf(medicine));
        }

        Prompt.LeaveIfUnderstocked();
    }
}
