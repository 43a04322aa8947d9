/*
 * Unlocks part of the cards, runes, monsters and items in the shared account, so that a book shown
 * as a sample has both met and locked entries. Prepare in the base class does the work; the
 * classes below it only name the window to show.
 */
namespace Dusmere.Game;

using System.Linq;

/// <summary>A book of which two entries in three were met.</summary>
internal abstract class BookSample<T> : WindowSample<T> where T : Window
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        var (account, tables) = (AccountDataManager.Instance, ConfigureManager.Instance);
        account.UnLockCard(tables.GetAllCard()!.Keys.Where(IsMet));
        account.UnLockRune(tables.GetRuneConfig()!.Keys.Where(IsMet));
        account.UnLockMonster(tables.GetAllMonster().Keys.Where(IsMet));
        account.UnLockItems(tables.GetItems().Keys.Where(IsMet));
    }

    /// <summary>
    /// Ids 1 and 2 are met and 3 is not. Going by the id instead of by chance gives the same book
    /// each time.
    /// </summary>
    private static bool IsMet(int id) => id % 3 != 0;
}

internal sealed class UIHandBookSample : BookSample<UIHandBook>;

internal sealed class UIDeckBookSample : BookSample<UIDeckBook>;

internal sealed class UIRuneBookSample : BookSample<UIRuneBook>;

internal sealed class UIMonsterBookSample : BookSample<UIMonsterBook>;

internal sealed class UIEquipBookSample : BookSample<UIEquipBook>;
