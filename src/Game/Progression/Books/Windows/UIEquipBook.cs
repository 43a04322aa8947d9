namespace Dusmere.Game;

/// <summary>The book of those runes that are worn as equipment.</summary>
[TemplatePath("PopWindow/UIEquipBook")]
public sealed class UIEquipBook : UIRuneBook
{
    public override BookType Type => BookType.EquipBook;
}
