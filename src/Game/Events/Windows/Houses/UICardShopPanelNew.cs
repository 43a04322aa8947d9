/*
 * Serves two kinds of shop with one window. OnStarted switches on the right keeper, lays one row
 * for each offer and shrinks the rows to the room there is. Show then only updates the rows it
 * finds: an offer still in the prompt's list gets its price, one that has left it keeps its place
 * and is shown as taken. A press on a row goes to the prompt's Buy.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The two shops that sell for gold: the fox's cards on their line, the magpie's runes and meteors.</summary>
[TemplatePath("PopWindow/UICardShopLan")]
public sealed class UICardShopPanelNew : HouseWindow<ShopPrompt>
{
    /// <summary>
    /// Each offer with its row. Show looks the same keys up in the prompt's offers, so they must
    /// stay equal to the entries there.
    /// </summary>
    private readonly Dictionary<ShopData, OfferRow> rows = [];

    public SceneObject Npc_cardShop { get; set; } = null!;

    public SceneObject Npc_artifact { get; set; } = null!;

    public LocalizedText TalkText { get; set; } = null!;

    public LocalizedText TalkText_artifact { get; set; } = null!;

    public ChoseCardItem ItemCard { get; set; } = null!;

    public ChosePropItem ItemProp { get; set; } = null!;

    /// <summary>How many offers each shop has room for at full size.</summary>
    public int CardRoom { get; set; }

    public int PropRoom { get; set; }

    private static DefaultConfigure Settings => ConfigureManager.Instance.defaultConfig;

    protected override void OnStarted()
    {
        (Prompt.isCardShop ? Npc_cardShop : Npc_artifact).SetActive(true);
        TalkText.SetTextByKey(KeeperTalk.AnyOf(Settings.CardShopNPC));
        TalkText_artifact.SetTextByKey(KeeperTalk.AnyOf(Settings.ArtifactNPC));
        foreach (var offer in Prompt.Offers)
        {
            rows[offer] = Lay(offer);
        }

        // Comes after the loop, as the scale depends on the number of rows.
        Squeeze(ItemCard, CardRoom);
        Squeeze(ItemProp, PropRoom);
        base.OnStarted();
    }

    protected override void Show()
    {
        foreach (var (offer, row) in rows)
        {
            if (!Prompt.Offers.Contains(offer))
            {
                row.ShowTaken();
                continue;
            }

            // A refusal only turns the button pale; the press still reaches Buy below.
            row.SetPrice(ShopPrompt.PriceOf(offer), ShopPrompt.Refusal(offer) is null);
            // Lay leaves a meteor's row unfilled; it is written here, so that the inventory is
            // read anew at each Show.
            if (offer.func == (int)cardFunction.Meteor)
            {
                ((ChosePropItem)row).ShowShopMeteor(Settings.defaultArtifactMeteorNum, inventory: offer.ShopID);
            }
        }
    }

    private OfferRow Lay(ShopData offer)
    {
        // The caller stores the row after Lay returns, so the count is the new row's index:
        // Offer0, then Offer1.
        string name = "Offer" + rows.Count;
        return (cardFunction)offer.func switch
        {
            cardFunction.Card => OfferRow.Lay(ItemCard, name, Buy).InitCard(offer.ShopID),
            cardFunction.Rune => OfferRow.Lay(ItemProp, name, Buy).ShowRun(ConfigureManager.Instance.GetRune(offer.ShopID)!),
            _ => OfferRow.Lay(ItemProp, name, Buy),
        };

        void Buy()
        {
            // Asked before the purchase, which may change the answer. A refused offer goes on to
            // the prompt as well, only without the sound.
            if (ShopPrompt.Refusal(offer) is null)
            {
                AudioManager.Shot("jinbi");
            }

            // Of the sparks there may be more, which stay under the pointer.
            Input.Current.Pointer.SpendClick();
            Prompt.Buy(offer);
        }
    }

    /// <summary>
    /// With room for 4, 5 rows shrink to 0.8 and 3 keep their size; no rows count as one. It
    /// multiplies the scale already there, so a second call on the same parent would shrink it
    /// further.
    /// </summary>
    private void Squeeze(OfferRow template, int room) =>
        template.Object.Parent!.LocalScale *= new Vector3(float.Min(1, (float)room / int.Max(rows.Count, 1)));
}
