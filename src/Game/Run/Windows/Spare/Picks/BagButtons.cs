namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The two looks that the older windows allow: into the deck and into the bag of runes.</summary>
public sealed class BagButtons : Component, IInterfaceElement
{
    public static void ShowDeck() => PopupWindowManager.Instance.showPopupWindow<UICardDeckView>();

    public static void ShowRunes() => PopupWindowManager.Instance.showPopupWindow<UIGetLevelRune>();
}
