/*
 * Supplies the monsters for a paged book: ShowEntry fills a cell from an entry's id and unlock
 * state, and ShowItemView fills the detail view from an id alone.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The paged book of monsters.</summary>
public sealed class UIMonsterBookPanel : PagedBookPanel
{
    public Image ImgMonster { get; set; } = null!;

    public Label TextName { get; set; } = null!;

    public LocalizedText TextInfo { get; set; } = null!;

    protected override BookType Type => BookType.MonsterBook;

    protected override int countItemOnePage => 8;

    protected override void ShowEntry(SceneObject cell, BookEntry entry) =>
        cell.Get<MonsterBookItemView>()!.ShowMonster(Tables.GetMonster(entry.Id)!, entry.IsUnlock);

    protected override void ShowItemView(int id)
    {
        var monster = Tables.GetMonster(id)!;
        // Drawn as unlocked without a check, since no unlock state arrives with the id.
        ImgMonster.ShowInBook(monster.GetSprite(), isUnlock: true);
        TextName.Text = monster.NameCH();
        TextInfo.SetTextByKey(monster.monsterStory);
    }
}
