/*
 * Turns the card view into a counter that removes or upgrades a card for gold, when a cell is set
 * and the process is one of those two. ShowService and Serve set their ref flag to true when the
 * counter takes over, and leave it untouched otherwise. ShowService fills the picker with cards
 * and priced buttons, and Serve acts on the picked card. An upgrade goes through the confirm
 * window first, while a removal is tried at once.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// With a house's cell the window is that house's counter: the monastery's, which removes a card, or the anvil's.
public sealed partial class UICardView
{
    [NotAuthored]
    public GridData? grid { get; set; }

    public Image Keeper { get; set; } = null!;

    /// <summary>The share of a card's cost that is told beside a choice; none when no price is told.</summary>
    [NotAuthored]
    public float? DiscountNum { get; set; }

    private bool IsService => grid is not null && process is (CardProcess.DELETE or CardProcess.UPGRADE);

    /// <summary>
    /// ShowService and Serve test IsService first, so false means DELETE there.
    /// </summary>
    private bool IsAnvil => process == CardProcess.UPGRADE;

    /// <summary>
    /// The cast cuts off the fraction: a share of 0.5 of a cost of 75 is told as 37.
    /// </summary>
    partial void AddShare(NewCard card, ref string caption) =>
        caption = DiscountNum is { } share ? $"{((int)(share * card.cost)).ToCoinStr()} {caption}" : caption;

    private int PriceOf(NewCard card) => IsAnvil ? card.GetCardUpgradeCost() : BuildExtern.GetForgetCardCost();

    private bool CanPay(NewCard card) => PlayerData.Instance.Hero.coin >= PriceOf(card);

    partial void ShowService(ref bool isShown)
    {
        if (!IsService)
        {
            return;
        }

        isShown = true;
        var settings = ConfigureManager.Instance.defaultConfig;
        DeckView.SetActive(false);
        Keeper.Sprite = RunIcons.Find("Npc", IsAnvil ? "Anvil" : "npc3");
        string? keeper = KeeperTalk.AnyOf(IsAnvil ? settings.AnvilNPC : settings.MonasteryNPC);
        Picker.EnterHouse(RunIcons.Find("Houses", IsAnvil ? "Anvil" : "Cloister")!, keeper);
        Picker.Show(
            RunAsking.Text(IsAnvil ? "UISmelter" : "Monastery"),
            Listed(IsAnvil ? CardManager.Instance.GetAllCanUpgradeCards() : Deck),
            card => Picker.BtnPick.Show(
                $"{ActionButton.PriceText(PriceOf(card))} {RunAsking.Text(IsAnvil ? "upLevelCard" : "deleteCard")}", CanPay(card)));
    }

    partial void Serve(ref bool isServed)
    {
        if (!IsService)
        {
            return;
        }

        isServed = true;
        var card = Picker.NowCard._card!;
        // Gold is asked about again at the press, before any confirm window opens. Both counters
        // play the sound, but only the anvil adds a written tip.
        if (!CanPay(card))
        {
            AudioManager.Shot("FailToPlayCard");
            if (IsAnvil)
            {
                PopupWindowManager.Instance.ShowTipStr("金币数量不足!");
            }
        }
        else if (IsAnvil)
        {
            // Nothing is upgraded yet: Upgrade runs only from that window's Confirm, with the card
            // captured here.
            PopupWindowManager.Instance.showPopupWindow<UICardUpgradeConfirm>()?.ShowCards(card, () => Upgrade(card));
        }
        else if (BuildExtern.TryForgetCard(grid!, card.id))
        {
            Picker.IsOnclick = true;
            Picker.NowCard.Delete(Vector2.Zero, needDomoveAndDoscale: false, Close);
        }
    }

    private void Upgrade(NewCard card)
    {
        // On false the view stays open as it was. On success Close is handed to the card's Upgrade
        // as its last argument, and is not called here.
        if (BuildExtern.TryUpgradeCard(grid!, card.id))
        {
            Picker.IsOnclick = true;
            Picker.NowCard.Upgrade(card.nextLvCard, Vector2.Zero, Close);
        }
    }
}
