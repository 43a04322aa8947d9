/*
 * Words the rune shop's offer; only the button carries a number, the prompt's cost.
 */
namespace Dusmere.Game;

[TemplatePath("PopWindow/RuneShopPanel")]
public sealed class UIRuneShopPanel : HouseOfferWindow<RuneShopPrompt>
{
    protected override string Description => Text("RuneShop_desc");

    protected override string YesText => Text("RuneShop_confirm", Prompt.CostPrice);
}
