/*
 * Shows one paged book at a time under a shared row of bookmarks. Each button method hands a
 * template path and a bookmark index to ShowBook, which puts the old book away and then takes the
 * new one from the panels dictionary, or copies its prefab on first use. The field shown holds the
 * current book, and the back key and closing act on it.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The older library: four paged books under one cover. Each is made when it is first asked for, and keeps its page.</summary>
[TemplatePath("Zhucaidan/AchievementPanel")]
public sealed class UIIllustratedBook : PopupWindow
{
    private readonly Dictionary<string, PagedBookPanel> panels = [];
    private PagedBookPanel? shown;

    public SceneObject Books { get; set; } = null!;

    /// <summary>Runes, cards, monsters and star items.</summary>
    public CardBook Bookmarks { get; set; } = null!;

    /// <summary>Shown while the reward of an achievement waits.</summary>
    public SceneObject NewAchTip { get; set; } = null!;

    public void OnBtnAwards() => ShowBook("UIIllustratedBook/RuneBook", 0);

    public void OnBtnCards() => ShowBook("UIIllustratedBook/CardBook", 1);

    public void OnBtnMonsters() => ShowBook("UIIllustratedBook/MonsterBook", 2);

    public void OnBtnStarItems() => ShowBook("UIIllustratedBook/StarItemBook", 3);

    public override bool OnBackKey()
    {
        // The pattern fails both when there is no book and when its item view is closed, so only
        // an open item view keeps the key from the base class.
        if (shown is not { ItemView.ActiveSelf: true })
        {
            return base.OnBackKey();
        }

        shown.HideItemView();
        return true;
    }

    public override void OnClosed() => shown?.Hide();

    protected override void OnStarted()
    {
        NewAchTip.SetActive(AchievementManager.Instance.HasRewardToTake());
        if (shown is null)
        {
            OnBtnAwards();
        }
    }

    private void ShowBook(string template, int bookmark)
    {
        shown?.HideItemView();
        shown?.Hide();
        Bookmarks.ActiveToggle(bookmark);
        // On a miss TryGetValue sets shown to null, so the branch must assign it before Show is
        // called below.
        if (!panels.TryGetValue(template, out shown))
        {
            var book = Templates.Current.Find("UI/Prefab/" + template)!.Copy(Books);
            UIExtern.SetLayer(book, Object.Layer);
            shown = panels[template] = book.Get<PagedBookPanel>()!;
            shown.BtnClose.Click.Add(Bookmarks.TurnOnAllToggle);
        }

        shown.Show();
    }
}
