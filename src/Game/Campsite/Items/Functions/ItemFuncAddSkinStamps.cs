/*
 * Hands its one number to the account's AddSkinStamps and calls no save itself.
 */
namespace Dusmere.Item;

using System.Collections.Generic;

[ItemFuction("SkinStamps", "int")]
internal sealed class ItemFuncAddSkinStamps() : ItemFunWithNumbers("SkinStamps", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        Account.AddSkinStamps(numbers[0]);
    }
}
