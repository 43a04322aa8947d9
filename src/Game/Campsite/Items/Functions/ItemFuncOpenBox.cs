namespace Dusmere.Item;

using System.Globalization;
using Dusmere.Game;

[ItemFuction("StarBox")]
internal sealed class ItemFuncOpenBox : IItemFunBase
{
    public void Trigger(string param)
    {
        EventCenter.instance.Raise(new UIEventOpenStarBox(int.Parse(param, CultureInfo.InvariantCulture)));
    }
}
