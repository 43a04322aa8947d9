/*
 * Finds the game's window types by reflection and opens one of them with sample content. Open
 * picks the matching method of PopupWindowManager, calls it for the type and passes the new window
 * to Fill, which has a case for each kind that needs texts or data. The texts come from
 * LocalizationManager, so they follow the language in use at the time of opening, and the game
 * must be running with its configuration loaded.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.ProtoConfig;

/// <summary>Opens any window of the game, filled with the longest of the texts that it is meant for.</summary>
internal static class WindowSamples
{
    /// <summary>New windows join by themselves.</summary>
    public static IEnumerable<Type> All => typeof(Window).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(Window)) && UIExtern.getPrefabPath(type) is not null);

    /// <summary>A card that can be upgraded and has as much to explain as any.</summary>
    public static NewCard WordyCard => Cards.Where(static card => card.IsCanUpGrade()).MaxBy(static card => card.extraText?.Length)!;

    /// <summary>
    /// Reads the configuration at each use; it must be loaded by then, or the access to Values
    /// fails.
    /// </summary>
    public static IEnumerable<NewCard> Cards => ConfigureManager.Instance.GetAllCard()!.Values;

    public static bool IsTip(Type type) => type.IsAssignableTo(typeof(UIPopupTipsWindow));

    /// <summary>
    /// Returns the window open and filled; closing it is left to the caller.
    /// </summary>
    public static Window Open(Type type)
    {
        // Tips and other windows are opened by different methods, which are then looked up by
        // name.
        string opener = IsTip(type) ? nameof(PopupWindowManager.showTipsWindow) : nameof(PopupWindowManager.showPopupWindow);
        // Picks the overload with one type parameter and no arguments, because the type is known
        // only at run time. If that signature changes, the lookup gives null and fails here and
        // not when compiling. An exception from the opener arrives wrapped in a
        // TargetInvocationException.
        var window = (Window)typeof(PopupWindowManager).GetMethod(opener, 1, [])!.MakeGenericMethod(type).Invoke(PopupWindowManager.Instance, null)!;
        Fill(window);
        return window;
    }

    /// <summary>
    /// Works on a window that is already open. Buttons get null as their callbacks, since the
    /// samples are for looking at and not for pressing.
    /// </summary>
    private static void Fill(Window window)
    {
        (string title, string line, string story) = (Text("UIClosebuilding"), Text("UIBuildSleeps"), Text("UITipMergeKey"));
        (string yes, string no) = (Text("OK"), Text("No"));
        // There is no default: a type without a case stays as it opened, so a new window that
        // needs data must get a case here.
        switch (window)
        {
            case UITwoButtonInsideNew box:
                box.SetInfo(Text("UIConfirmUnlockPaladinByMeteor"), "", yes, no, null, null);
                break;
            case UITwoButtonTipWndPro box:
                box.showMessage(title, story, yes, no, null, null);
                break;
            case UITwoButtonTipWndProOutside box:
                box.showMessage(title, story, yes, no, null, null);
                break;
            case UITwoButtonDialog box:
                box.showMessage(line, yes, no, null, null);
                break;
            case UIPopupOneButtonDialog box:
                box.ShowMessage(story, Text("Confirm"), null);
                break;
            case UIOneButtonTipWndPro box:
                box.ShowMessage(title, story, yes, null);
                break;
            case UIBillboard board:
                // Five copies of the story with blank lines between them make a long notice.
                board.SetInfo(Text("BuildDailyTask"), string.Join("\n\n", Enumerable.Repeat(story, 5)));
                break;
            case ShowIconDesc slip:
                // The slip is placed at its own lower corner, turned into world coordinates
                // because SetType is given a place in the world.
                slip.SetType(CurrencyType.CommonMeteor, slip.Object.ToWorld(new Vector3(slip.Object.Rect!.Min, 0)));
                break;
            case UICardDetailPanel panel:
                panel.Show(WordyCard.id);
                break;
            case UIStartGameMovie film:
                film.CanJump = true;
                break;
            case CardQueneWindow tip:
                // Seven cards at most; the text below takes its number from ids.Count, so it stays
                // right when there are fewer.
                List<int> ids = [.. Cards.Take(7).Select(static card => card.id)];
                tip.data = new TipWndData([ids, TextForm.Fill(Text("GetCardNum"), ids.Count), CardQueneWindow.Mode.GET], static _ => true);
                break;
            case StrQueneWindow tip:
                tip.data = new TipWndData([line], static _ => true);
                break;
            case UIShowTopTip tip:
                tip.SetString(line);
                break;
            case UIStrWindowOutside tip:
                tip.SetInfo(line);
                break;
            case UIWait wait:
                wait.Register();
                break;
            // Takes the tips that have no case of their own. Cases for types derived from this one
            // must stand above it, as the compiler rejects a case that an earlier one already
            // covers.
            case UIPopupTipsWindow tip:
                tip.SetText(story);
                break;
        }
    }

    private static string Text(string key) => LocalizationManager.Instance.GetString(key);
}
