/*
 * Changes the balances of the loaded account and raises the events that the screens react to. The
 * TryUse methods compare balance and price first and leave the account untouched on refusal. Star
 * dust and skin stamps are saved with each change, while resurgence coins and keys are only
 * changed in memory and the caller has to save.
 */
namespace Dusmere.Game;

/// <summary>Currencies and keys of the loaded account. Prices that cannot be paid are refused with a message.</summary>
public sealed partial class AccountDataManager
{
    /// <summary>
    /// A balance equal to the price is enough: 50 dust pays a price of 50, but not 51.
    /// </summary>
    public bool TryUseStarDust(int dust)
    {
        if (AccountData.startDust < dust)
        {
            EventCenter.instance.Raise(new UIEventShowTip("starDustNotEnough"));
            return false;
        }

        AccountDataExtern.UseStarDust(AccountData, dust);
        SaveAccountData();
        return true;
    }

    public void AddStarDust(int dust, bool needTip, bool needFresh)
    {
        AccountDataExtern.AddStarDust(AccountData, dust, needFresh);
        SaveAccountData();
        if (needTip)
        {
            EventCenter.instance.Raise(new UIEventShowTip("GetStarDustTip", dust));
        }
    }

    public int GetStarDust() => AccountData.startDust;

    public bool TryUseSkinStamps(int price)
    {
        if (AccountData.skinStamps < price)
        {
            EventCenter.instance.Raise(new UIEventShowTip("UIunSkinStamps"));
            return false;
        }

        UseSkinStamps(price);
        return true;
    }

    public void AddSkinStamps(int num)
    {
        AccountDataExtern.AddSkinStamps(AccountData, num);
        SaveAccountData();
    }

    /// <summary>
    /// Does not look at the balance; a caller that cannot be sure of it goes through
    /// TryUseSkinStamps.
    /// </summary>
    public void UseSkinStamps(int num)
    {
        AccountDataExtern.UseSkinStamps(AccountData, num);
        SaveAccountData();
    }

    public int GetSkinStamps() => AccountData.skinStamps;

    /// <summary>
    /// TakeDailyAward relies on the missing save: it adds the coins, notes the day and then stores
    /// both together.
    /// </summary>
    public void AddResurgenceCoin(int deltaNum)
    {
        AccountData.resurgenceCoin += deltaNum;
        EventCenter.instance.Raise(new UIEventRefreshResurgenCoin());
    }

    public void AddKey(int addNum) => AccountData.KeyNum += addNum;
}
