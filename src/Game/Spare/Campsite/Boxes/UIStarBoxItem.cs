/*
 * Shows a single item in the layout that its table row asks for. Show opens the window, sets the
 * id and calls Init, which finds the row, passes it to ShowItem and fills in the refund text.
 * ShowItem picks the layout from the row's prefabType and function. IsNeedReturn and
 * ReturnStarDustNum are read only in Init, so a change to them shows only when Init runs
 * afterwards.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>One item out of a box: a card, a card and the one that replaces it, or a picture with its rarity.</summary>
[TemplatePath("UIIllustratedBook/StarItem")]
public sealed class UIStarBoxItem : CampShowcase
{
    private const float RefundTime = 0.5f;

    public int ItemId { get; set; }

    /// <summary>The item was owned already.</summary>
    public bool IsNeedReturn { get; set; }

    public int ReturnStarDustNum { get; set; }

    public StarItemBookView Tile { get; set; } = null!;

    public CardItem Card { get; set; } = null!;

    public SceneObject TwocardViewObj { get; set; } = null!;

    /// <summary>Where the old start card lies.</summary>
    public CardItem LastCardContainer { get; set; } = null!;

    public CardItem NextCardContainer { get; set; } = null!;

    public LocalizedText ReturnStarDustText { get; set; } = null!;

    /// <summary>
    /// Returns null if the window did not open, and then raises no event; callers must allow for
    /// that.
    /// </summary>
    public static UIStarBoxItem? Show(int itemId)
    {
        var window = PopupWindowManager.Instance.showPopupWindow<UIStarBoxItem>();
        if (window is not null)
        {
            EventCenter.instance.Raise(new CampEventOpenStarBox());
            window.ItemId = itemId;
            window.Init();
        }

        return window;
    }

    public void Init()
    {
        // An id without a row leaves the window as it was, refund text included.
        if (ConfigureManager.Instance.GetItem(ItemId) is { } row)
        {
            ShowItem(row);
            ReturnStarDustText.Object.SetActive(IsNeedReturn);
            ReturnStarDustText.SetTextByKey("UIRepeatItemTip", ReturnStarDustNum.ToDustStr());
        }
    }

    /// <summary>
    /// Also serves rows that are in no table. Only a picture gets its name as title; for other rows
    /// the title stays empty.
    /// </summary>
    public void ShowItem(ProtoConfig.Item row)
    {
        bool isPicture = row.prefabType == "CommonItem";
        View.Show(null, isPicture ? ItemExtern.NameCH(row) : "", ItemPicture.Describe(row));
        Tile.Object.SetActive(isPicture);
        if (isPicture)
        {
            Tile.ShowStarItem(row, isUnlock: true);
        }
        else if (row is { prefabType: "CardUnlock", function: "ChangeStartCard" })
        {
            TwocardViewObj.SetActive(true);
            // Needs exactly three parts, the middle one of exactly two numbers: "1;101-102;1" lays
            // 101 as the old card and 102 as the next. With any other shape no card is laid.
            if (row.functionParams.ToParaList(';') is [_, var pair, _] && pair.ToIntList('-') is [var last, var next])
            {
                Lay(LastCardContainer, last);
                Lay(NextCardContainer, next);
            }
        }
        else if (row.prefabType == "CardUnlock" && row.prefabParams.ToIntList(';') is [var card, ..])
        {
            // Only the first id counts: "101;102" would lay 101. Without an id no card appears.
            Lay(Card, card);
        }
    }

    /// <summary>For an opener that has paid star dust back: half a second later the counters follow, and the window goes.</summary>
    public void DelayFresh() => TimerManager.Instance.addDelayTimerf(RefundTime, _ =>
    {
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDustCoinChanged, 0);
        Close();
    }, this);

    /// <summary>
    /// Counterpart of the event raised in Show.
    /// </summary>
    public override void OnClosed() => EventCenter.instance.Raise(new CampEventCloseStarBox());

    /// <summary>
    /// The place is switched on before its card is set; one without OpenCardEffects just shows the
    /// card.
    /// </summary>
    private static void Lay(CardItem place, int card)
    {
        place.Object.SetActive(true);
        place.ShowCard(card);
        place.Get<OpenCardEffects>()?.openEffects(card);
    }
}
