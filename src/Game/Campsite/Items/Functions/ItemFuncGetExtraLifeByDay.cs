/*
 * Splits its parameter into coins and days for AddExtraLife: "2;30" gives 2 and 30.
 */
namespace Dusmere.Item;

using System.Globalization;
using Dusmere.Game;

/// <summary>A pass that brings resurgence coins every day: coins; days.</summary>
[ItemFuction("GetExtraLifeByDay", "int;int")]
internal sealed class ItemFuncGetExtraLifeByDay : IItemFunBase
{
    public void Trigger(string param)
    {
        var parts = param.ToParaList(';');
        // A part that is no number throws before the account is touched.
        int num = int.Parse(parts[0], CultureInfo.InvariantCulture);
        int days = int.Parse(parts[1], CultureInfo.InvariantCulture);
        AccountDataManager.Instance.AddExtraLife(num, days);
    }
}
