namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A medicine in a row with its price, which is red when the hero cannot pay it. The window says what its button does.</summary>
public sealed class MedicineItem : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    public Label CostText { get; set; } = null!;

    /// <param name="config">Its row.</param>
    /// <param name="price">Instead of the row's basic one.</param>
    public void ShowItem(Medicament config, int? price = null)
    {
        int cost = price ?? config.GetPrice();
        Icon.Sprite = config.GetIcon();
        NameText.Text = config.GetName();
        DescText.Text = CardText.Current.Emphasize(config.GetDesc());
        CostText.Text = PlayerData.Instance.Hero.coin < cost ? cost.ToCoinStr().ToRed() : cost.ToCoinStr();
    }
}
