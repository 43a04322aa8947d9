namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The two looks that the older windows allow: into the deck and into the bag of runes.</summary>
public sealed class BagButtons : Component, IInterfaceElement
{
    public void ClickDeck() => PopupWindowManager.Instance.showPopupWindow<UICardDeckView>();

    public void ShowRunes() => PopupWindowManager.Instance.showPopupWindow<UIGetLevelRune>();
}
