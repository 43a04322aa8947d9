namespace Dusmere.Item;

using Dusmere.Game;

/// <summary>Files an item function under the name that the item table gives.</summary>
public sealed class ItemFuction(string commond, string form) : RuleAttribute<IItemFunBase>("itemFunction", commond, form);
