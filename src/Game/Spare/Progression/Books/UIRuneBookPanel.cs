namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The paged book of runes. A rune is read with its effect and its story.</summary>
public sealed class UIRuneBookPanel : PagedBookPanel
{
    public Image ImgRune { get; set; } = null!;

    public Label TextName { get; set; } = null!;

    public Label TextInfoEffect { get; set; } = null!;

    public Label TextInfoStory { get; set; } = null!;

    protected override BookType Type => BookType.RuneBook;

    protected override int countItemOnePage => 12;

    /// <summary>The other books keep their marks until a page is turned.</summary>
    public override void Hide()
    {
        base.Hide();
        Slots.Refill();
    }

    protected override void ShowEntry(SceneObject cell, BookEntry entry) =>
        cell.Get<RuneBookItemView>()!.ShowRune(Tables.GetRune(entry.Id)!, entry.IsUnlock);

    protected override void ShowItemView(int id)
    {
        var rune = Tables.GetRune(id)!;
        ImgRune.ShowInBook(rune.GetSprite(), isUnlock: true);
        TextName.Text = rune.GetName();
        TextInfoEffect.Text = rune.GetDoc();
        ConfirmBox.Show(TextInfoStory, rune.runeStory.IsHasContent() ? LocalizationManager.Instance.GetString(rune.runeStory) : "");
    }
}
