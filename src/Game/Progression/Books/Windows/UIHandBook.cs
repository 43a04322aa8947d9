/*
 * Shows the four books with their counts and opens the chosen one as a popup. The counts come from
 * BookTab.AllOf, which the open books use too, so both show the same entries. They are taken once,
 * when the window starts. After that a routine reads the books' templates ahead of time, spread
 * over several frames.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The library: the books stand on its desk, each with how much of it is filled.</summary>
[TemplatePath("PopWindow/UIHandbook")]
public sealed class UIHandBook : PopupWindow
{
    public UIHandBook() => isOpaque = false;

    public Button BtnCardBook { get; set; } = null!;

    public Button BtnRuneBook { get; set; } = null!;

    public Button BtnMonsterBook { get; set; } = null!;

    public Button BtnEquipBook { get; set; } = null!;

    public void OpenCardBook() => PopupWindowManager.Instance.showPopupWindow<UIDeckBook>();

    public void OpenRuneBook() => PopupWindowManager.Instance.showPopupWindow<UIRuneBook>();

    public void OpenMonsterBook() => PopupWindowManager.Instance.showPopupWindow<UIMonsterBook>();

    public void OpenEquipBook() => PopupWindowManager.Instance.showPopupWindow<UIEquipBook>();

    protected override void OnStarted()
    {
        SpriteSets.Current.Unpack([RunIcons.Find("CampRooms", "OpenBook")]);
        // Comes before the labels, so that whatever it changes in the account is already counted.
        AccountDataManager.Instance.CheckCardBook();
        Label(BtnCardBook, BookType.DeckBook);
        Label(BtnRuneBook, BookType.RuneBook);
        Label(BtnMonsterBook, BookType.MonsterBook);
        Label(BtnEquipBook, BookType.EquipBook);
        StartRoutine(ReadBooks());
    }

    /// <summary>One a frame, while the player looks at the desk: the book that he takes then opens at once.</summary>
    private static IEnumerator<Wait> ReadBooks()
    {
        foreach (var book in (Type[])[typeof(UIDeckBook), typeof(UIRuneBook), typeof(UIMonsterBook), typeof(UIEquipBook)])
        {
            // Waits before the first read too, so that no template is read in the frame in which
            // the window starts.
            yield return Wait.Frame;
            PopupWindowManager.ReadTemplate(book);
        }
    }

    private static void Label(Button cover, BookType book)
    {
        // Adds up all tabs of the book: 3 of 10 and 5 of 8 read "8 / 18". Card upgrades aren't
        // counted, because AllOf has removed them.
        var tabs = BookTab.AllOf(book);
        int all = tabs.Sum(static tab => tab.Entries.Count);
        cover.Object.Need<Label>("Count").Text = $"{tabs.Sum(static tab => tab.Unlocked)} / {all}";
    }
}
