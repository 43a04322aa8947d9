namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>Shows an account item: its picture, or the first card that it opens.</summary>
public sealed class ItemPicture : Component, IInterfaceElement
{
    public Image MiddleIcon { get; set; } = null!;

    public CardItem Card { get; set; } = null!;

    /// <summary>What an item does; a rune says that best itself.</summary>
    public static string Describe(ProtoConfig.Item item) => item.prefabParamsPath == "Runes"
        ? ConfigureManager.Instance.GetRune(item.prefabParams.ToInt()).GetDoc()
        : ItemExtern.GetDesc(item);

    public void Show(ProtoConfig.Item item)
    {
        bool isCard = item.prefabType == "CardUnlock";
        MiddleIcon.Object.SetActive(!isCard);
        Card.Object.SetActive(isCard);
        if (!isCard)
        {
            MiddleIcon.Sprite = ItemExtern.GetMiddleSprite(item);
        }
        else if (item.prefabParams.ToIntList(';') is [var card, ..])
        {
            Card.ShowCard(card);
            Card.CloseClickDetailPanel();
        }
    }
}
