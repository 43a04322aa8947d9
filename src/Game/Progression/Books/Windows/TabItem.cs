namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A tab of a book. The monsters' tabs show a picture of the place where they live, all others a word.</summary>
public sealed class TabItem : Component, IInterfaceElement
{
    public Toggle Tog { get; set; } = null!;

    public LocalizedText NameText { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public void ShowItem(string key, BookType type)
    {
        bool isPlace = type == BookType.MonsterBook;
        NameText.Object.SetActive(!isPlace);
        NameText.SetTextByKey(key);
        Icon.Object.SetActive(isPlace);
        Icon.Sprite = isPlace ? RunIcons.Find("icon", key) : null;
    }
}
