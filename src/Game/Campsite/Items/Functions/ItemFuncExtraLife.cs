/*
 * Adds resurgence coins, saves, and only then broadcasts OnDustCoinChanged.
 */
namespace Dusmere.Item;

using System.Globalization;
using Dusmere.Game;

[ItemFuction("ExtraLife", "int")]
internal sealed class ItemFuncExtraLife : IItemFunBase
{
    public void Trigger(string param)
    {
        var account = AccountDataManager.Instance;
        // A parameter that is no whole number throws here, before anything is added.
        account.AddResurgenceCoin(int.Parse(param, CultureInfo.InvariantCulture));
        account.SaveAccountData();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDustCoinChanged, 0);
    }
}
