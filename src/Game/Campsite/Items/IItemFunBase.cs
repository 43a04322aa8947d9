namespace Dusmere.Item;

/// <summary>What an account item does when it is received.</summary>
public interface IItemFunBase
{
    /// <param name="param">The parameters as the item's row gives them.</param>
    void Trigger(string param);
}
