/*
 * Fills each cell of the rune book from the rune that the entry's id names in the config table.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The book of runes: each with its picture and what it does.</summary>
[TemplatePath("PopWindow/UIRuneBook")]
public class UIRuneBook : UIHandBookPanelBase
{
    public override BookType Type => BookType.RuneBook;

    protected override void ShowEntry(SceneObject cell, BookEntry entry)
    {
        var rune = Tables.GetRuneConfig()![entry.Id];
        cell.Need<Image>("Mount").ShowMount(entry.IsUnlock ? rune : null);
        cell.Need<Image>("Icon").ShowInBook(rune.GetSprite(), entry.IsUnlock);
        // Set for a locked rune too; the lock changes only the mount, the icon's look and the
        // description.
        cell.Need<Label>("Name").Text = rune.GetName();
        cell.Need<Label>("Desc").Text = entry.IsUnlock ? rune.GetDoc() : Text("UILock");
    }
}
