namespace Dusmere.Game;

/// <summary>The pool on a plain sheet. Its button tells only the price, and asks about gold before it asks about wounds.</summary>
[OlderTwin]
[TemplatePath("PopWindow/UIHealingPool")]
public sealed class Build_HealthPool : HouseOfferWindow<HealthPoolPrompt>
{
    protected override string Description => Text("HealthPool_desc", Prompt.Heal);

    protected override string YesText => Prompt.CostPrice.ToCoinStr();

    public void Bathe()
    {
        if (PlayerData.Instance.Hero.coin < Prompt.CostPrice)
        {
            RunStage.Tip(HousePrompt.NoGold);
        }
        else
        {
            Accept();
        }
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        EventCenter.instance.Raise(new Guide.GuideEventShowHealthPool(Leave, Bathe));
    }
}
