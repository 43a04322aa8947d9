namespace Dusmere.Game;

/// <summary>The book of the runes that grow on the heroes' skill trees, a tab for each hero.</summary>
[TemplatePath("PopWindow/UIEquipBook")]
public sealed class UIEquipBook : UIRuneBook
{
    public override BookType Type => BookType.EquipBook;
}
