namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// A button that buys or takes. When it would be refused it turns pale but stays pressable, so that the rule can say why.
/// </summary>
public sealed class ActionButton : Component, IInterfaceElement
{
    private Sprite? ownLook;

    public Button Button { get; set; } = null!;

    public Image Face { get; set; } = null!;

    public Label Caption { get; set; } = null!;

    public Sprite RefusedLook { get; set; } = null!;

    public static string PriceText(int price) => price < 1 ? LocalizationManager.Instance.GetString("Free") : price.ToCoinStr();

    public void Show(string caption, bool isPossible = true)
    {
        ownLook ??= Face.Sprite;
        Face.Sprite = isPossible ? ownLook : RefusedLook;
        Caption.Text = caption;
        Caption.Color = isPossible ? ColorClass.colorCanBuy : ColorClass.colorNotBuy;
    }
}
