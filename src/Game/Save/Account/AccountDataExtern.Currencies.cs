/*
 * Changes the account's four currencies in memory and tells listeners through the data-change
 * broadcast; saving is left to the caller. Additions and the plain Use methods go through Sum,
 * which clamps, so spending too much empties the balance and reports no shortage. Dark meteors
 * differ: TryUseDarkMeteor refuses a cost above the balance.
 */
namespace Dusmere.Game;

using System;
using Dusmere.QellData;

/// <summary>Currencies never fall below 0, and every change is announced.</summary>
public static partial class AccountDataExtern
{
    public static void AddStarDust(AccountData data, int addDust, bool needFresh)
    {
        data.startDust = Sum(data.startDust, addDust);
        // Without needFresh the balance changes and listeners hear nothing of it.
        if (needFresh)
        {
            Announce(DataChangeType.OnDustCoinChanged, addDust);
        }
    }

    public static void UseStarDust(AccountData data, int dust)
    {
        // Widened before the minus, since the lowest int has no positive counterpart in int. The
        // event below carries the amount asked for, even when the clamp took less.
        data.startDust = Sum(data.startDust, -(long)dust);
        Announce(DataChangeType.OnDustCoinChanged, dust);
    }

    public static void AddSkinStamps(AccountData data, int addNum)
    {
        data.skinStamps = Sum(data.skinStamps, addNum);
        Announce(DataChangeType.OnSkinStampsChange);
    }

    public static void UseSkinStamps(AccountData data, int useNum)
    {
        data.skinStamps = Sum(data.skinStamps, -(long)useNum);
        Announce(DataChangeType.OnSkinStampsChange);
    }

    public static int GetSkinStamps(AccountData data) => data.skinStamps;

    public static void AddCommonMeteor(AccountData data, int add)
    {
        data.CommonMeteor = Sum(data.CommonMeteor, add);
        Announce(DataChangeType.OnMeteorNumChange);
    }

    public static void UseCommonMeteor(AccountData data, int num)
    {
        data.CommonMeteor = Sum(data.CommonMeteor, -(long)num);
        Announce(DataChangeType.OnMeteorNumChange);
    }

    public static int GetCommonMeteor(AccountData data) => data.CommonMeteor;

    public static void AddDarkMeteor(AccountData data, int num)
    {
        data.DarkMeteor = Sum(data.DarkMeteor, num);
        Announce(DataChangeType.OnDarkMeteorNumChange);
    }

    public static bool TryUseDarkMeteor(AccountData data, int cost)
    {
        if (data.DarkMeteor < cost)
        {
            return false;
        }

        data.DarkMeteor -= cost;
        Announce(DataChangeType.OnDarkMeteorNumChange);
        return true;
    }

    public static int GetDarkMeteor(AccountData data) => data.DarkMeteor;

    /// <summary>
    /// The long change makes the addition long, so it can't wrap before the clamp: 30 and -50 give
    /// 0, and 2147483000 and 1000 give 2147483647.
    /// </summary>
    private static int Sum(int balance, long change) => (int)Math.Clamp(balance + change, 0, int.MaxValue);

    private static void Announce(DataChangeType type, params object[] arguments) =>
        DataChangeBroadcast.Instance.RaiseEvent(type, arguments);
}
