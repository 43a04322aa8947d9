/*
 * Creates a star box from the whole parameter read as one number; other text throws.
 */
namespace Dusmere.Item;

using System.Globalization;
using Dusmere.Game;

[ItemFuction("StarBox", "Job")]
internal sealed class ItemFuncOpenBox : IItemFunBase
{
    public void Trigger(string param)
    {
        StarBoxManager.CreateStarBox(int.Parse(param, CultureInfo.InvariantCulture));
    }
}
