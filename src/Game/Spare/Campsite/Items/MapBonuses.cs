namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>The items that would put more buildings on a job's maps.</summary>
public static class MapBonuses
{
    /// <summary>Those that the account owns come first; otherwise the settings' order holds.</summary>
    public static IEnumerable<(ProtoConfig.Item Item, bool IsOwned)> All()
    {
        var account = AccountDataManager.Instance.AccountData;
        return ConfigureManager.Instance.defaultConfig.MapBouns.ToIntList('|')
            .Select(ConfigureManager.Instance.GetItem).OfType<ProtoConfig.Item>()
            .Select(item => (Item: item, IsOwned: account.boxGetItemHistory.Contains(item.id) || account.itemHistory.Contains(item.id)))
            .OrderByDescending(static bonus => bonus.IsOwned);
    }
}
