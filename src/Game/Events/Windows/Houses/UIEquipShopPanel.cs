/*
 * Lists the hero's runes for sale and keeps one of them chosen. Show lays an item for each rune
 * and chooses the first; a click on another leads to Choose, which moves the light and fills the
 * ticket with the rune and its price. Sell hands the chosen rune to the prompt.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The pig's counter: the hero's runes on the cloth, and the chosen one on its pawn ticket.</summary>
[TemplatePath("PopWindow/EquipShopPanel")]
public sealed class UIEquipShopPanel : HouseWindow<EquipShopPrompt>
{
    private readonly List<ChoseItem> items = [];
    /// <summary>
    /// Null until Choose has run. Sell relies on it being set, which holds while the ticket is
    /// shown, as Show then chooses a rune at once.
    /// </summary>
    private ProtoConfig.Rune? chosen;

    public ChoseItem Item { get; set; } = null!;

    public ChosePropItem Ticket { get; set; } = null!;

    public SceneObject NoEquipTipText { get; set; } = null!;

    public LocalizedText NpcTalkText { get; set; } = null!;

    public void Sell()
    {
        AudioManager.Shot("jinbi");
        Prompt.Sell(chosen!);
    }

    protected override void Show()
    {
        NpcTalkText.SetTextByKey(Prompt.TalkKey);
        foreach (var rune in Prompt.ShowList)
        {
            var item = UIExtern.AddPrefabChild(Item.Object.Parent!, Item.Object).Get<ChoseItem>()!;
            item.Object.Name = "Rune" + items.Count;
            item.ShowRune(rune);
            // Both variables belong to one turn of the loop, so each handler keeps its own item
            // and rune.
            item.Btn.Click.Add(() => Choose(item, rune));
            items.Add(item);
        }

        // Ticket and tip exclude each other: without runes there is nothing to put on the ticket.
        Ticket.Object.SetActive(items.Count > 0);
        NoEquipTipText.SetActive(items.Count == 0);
        if (items.Count > 0)
        {
            Choose(items[0], Prompt.ShowList[0]);
        }
    }

    private void Choose(ChoseItem item, ProtoConfig.Rune rune)
    {
        chosen = rune;
        // Goes through all the items, so that the light of the earlier choice goes out as the new
        // one comes on.
        items.ForEach(other => other.ChoseOutlight.SetActive(other == item));
        Ticket.ShowRun(rune).BuyBtn.Show($"{Text("UISell")} +{rune.SellCost.ToCoinStr()}");
    }
}
