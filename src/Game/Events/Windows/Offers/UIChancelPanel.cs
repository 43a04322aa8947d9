/*
 * Words the chancel's offer, with the hero's level in the description and the prompt's cost on the
 * button.
 */
namespace Dusmere.Game;

[TemplatePath("PopWindow/ChancelPanel")]
public sealed class UIChancelPanel : HouseOfferWindow<ChancelPrompt>
{
    protected override string Description => Text("Chancel_desc", PlayerData.Instance.Hero.level);

    protected override string YesText => Text("Chancel_confirm", Prompt.CostPrice);
}
