/*
 * Tells whether each item marked as star box content is in the account's box history; without such
 * items it is true.
 */
namespace Dusmere.Game;

using System.Linq;

/// <summary>The contents of star boxes.</summary>
public sealed partial class StarBoxLogicManager : Singleton<StarBoxLogicManager>
{
    public bool IsAllBoxOwned()
    {
        var owned = AccountDataManager.Instance.AccountData.boxGetItemHistory;
        return ConfigureManager.Instance.GetItems().Values.Where(row => row.isStarBoxItem == 1).All(row => owned.Contains(row.id));
    }
}
