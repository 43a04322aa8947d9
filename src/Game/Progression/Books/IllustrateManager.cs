/*
 * Listens for gained cards and runes, unlocks each one in the account data and saves right away.
 * Init has to run before the first gain, as nothing is entered until the two handlers are
 * subscribed.
 */
namespace Dusmere.Game;

/// <summary>Enters the cards and runes that a hero gains into the account's books.</summary>
public sealed class IllustrateManager : Singleton<IllustrateManager>
{
    public void Init()
    {
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnGetCard, OnGetCard);
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnGetRune, OnGetRune);
    }

    /// <summary>
    /// The sender must put the card's id first, as a boxed int, or the cast throws.
    /// </summary>
    private static void OnGetCard(DataChangeType type, object[] paras)
    {
        AccountDataManager.Instance.UnLockCard((int)paras[0]);
        AccountDataManager.Instance.SaveAccountData();
    }

    private static void OnGetRune(DataChangeType type, object[] paras)
    {
        AccountDataManager.Instance.UnLockRune((int)paras[0]);
        AccountDataManager.Instance.SaveAccountData();
    }
}
