/*
 * Words the offer of healing, with the amount in the description and the cost on the button.
 */
namespace Dusmere.Game;

[TemplatePath("PopWindow/UIHealingPoolNew")]
public sealed class UIHealthPool : HouseOfferWindow<HealthPoolPrompt>
{
    protected override string Description => Text("HealthPool_desc", Prompt.Heal);

    protected override string YesText => Text("HealthPool_confirm", Prompt.CostPrice);

    protected override void OnStarted()
    {
        base.OnStarted();
        // The guide gets the methods themselves, so it can leave or accept just as the window
        // does.
        EventCenter.instance.Raise(new Guide.GuideEventShowHealthPool(Leave, Accept));
    }
}
