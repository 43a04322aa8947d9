/*
 * Shows the monsters of a scene as cells and one of them in detail. A new tab picks its first
 * monster by itself, and a click picks another. Both go through Pick, which remembers the id,
 * fills the right page and refills the grid to move the light.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The book of monsters: all of a scene on the left page, the story of the chosen one on the right.</summary>
[TemplatePath("PopWindow/UIMonsterBook")]
public sealed class UIMonsterBook : UIHandBookPanelBase
{
    /// <summary>
    /// An id and not a place, so that cells can be compared with it whatever tab or row they show.
    /// </summary>
    private int chosen;

    public SceneObject DescPart { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    public Image DescIcon { get; set; } = null!;

    public override BookType Type => BookType.MonsterBook;

    protected override void ShowEntry(SceneObject cell, BookEntry entry)
    {
        var monster = Tables.GetMonster(entry.Id)!;
        cell.Need<Image>("Icon").ShowInBook(monster.GetIcon(), entry.IsUnlock);
        cell.Need<Label>("Name").Text = monster.NameCH();
        cell.Need<Image>("Light").Enabled = entry.Id == chosen;
    }

    protected override void OnTabShown()
    {
        // A tab without monsters hides the right page, which would otherwise still show the last
        // one chosen.
        DescPart.SetActive(Entries.Count > 0);
        if (Entries is [var first, ..])
        {
            Pick(first);
        }
    }

    protected override void Pick(BookEntry entry)
    {
        var monster = Tables.GetMonster(entry.Id)!;
        // Must be set before the refill below, as ShowEntry compares each cell with it.
        chosen = entry.Id;
        ShowDesc(monster.NameCH(), Text(monster.monsterStory), monster.GetSprite(), entry.IsUnlock);
        ItemContainer.Refill();
    }

    private void ShowDesc(string title, string desc, Sprite? icon, bool isUnlock)
    {
        NameText.Text = title;
        // A locked monster keeps its name, but the lock text stands in for its story.
        DescText.Text = isUnlock ? desc : Text("UILock");
        DescIcon.ShowInBook(icon, isUnlock);
    }
}
