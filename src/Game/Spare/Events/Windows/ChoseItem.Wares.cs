/*
 * Lets the tile show a card, an award or a medicine. Cover keeps two states apart: either a card
 * object stands in for the tile's mount, icon and name, or those three are enabled and no card
 * object is held. ShowCard and ShowWare both pass through it, so either may follow the other.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

// The tile with other wares than a rune.
public sealed partial class ChoseItem
{
    private SceneObject? card;

    public Label? CostText { get; set; }

    /// <summary>A card fills the tile and bears its own name; presses go on to the tile.</summary>
    public void ShowCard(int cardId)
    {
        // An unknown id leaves the tile as it was, with its former ware.
        if (ConfigureManager.Instance.GetNewCard(cardId) is null)
        {
            return;
        }

        Cover(Templates.Current.Find("UI/Prefab/PopWindow/CardPrefab")!.Copy(Object));
        card!.Get<CardItem>()!.ShowCard(cardId);
        card.LocalPosition = Vector3.Zero;
        // Scales the card evenly to the tile's height: a tile twice as high as CardFace.Height
        // gives 2 on each axis.
        card.LocalScale = new Vector3(Object.GetOrAddRect().Height / CardFace.Height);
        card.GetOrAdd<AlphaGroup>().TakesPointer = false;
    }

    public void ShowDropstuff(ProtoConfig.DropStaff stuff) => ShowWare(stuff.GetIcon(), stuff.GetName());

    public void ShowMedicine(ProtoConfig.Medicament medicine) => ShowWare(medicine.GetIcon(), medicine.GetName());

    public void SetPrice(int cost, bool canBuy) => CostText?.Text = canBuy ? cost.ToCoinStr() : cost.ToCoinStr().ToRed();

    private void ShowWare(Sprite? icon, string name)
    {
        Cover(null);
        Mount.ShowMount(null);
        (Icon.Sprite, TextName.Text) = (icon, name);
    }

    private void Cover(SceneObject? withCard)
    {
        card?.Destroy();
        card = withCard;
        Mount.Enabled = Icon.Enabled = TextName.Enabled = card is null;
    }
}
