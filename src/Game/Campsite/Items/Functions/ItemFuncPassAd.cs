/*
 * Ignores its parameter, calls OpenPassAdIncrement on the account data and then saves the account.
 */
namespace Dusmere.Item;

using Dusmere.Game;

[ItemFuction("PassAd", "")]
internal sealed class ItemFuncPassAd : IItemFunBase
{
    public void Trigger(string param)
    {
        var account = AccountDataManager.Instance;
        AccountDataExtern.OpenPassAdIncrement(account.AccountData);
        account.SaveAccountData();
    }
}
