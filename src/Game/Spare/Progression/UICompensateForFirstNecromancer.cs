namespace Dusmere.Game;

/// <summary>An apology to the necromancer's first players. Its opener would have made the amends.</summary>
[TemplatePath("PopWindow/UICompensateForFirstNecromancer")]
public sealed class UICompensateForFirstNecromancer : CampShowcase
{
    protected override void OnStarted() =>
        View.Show(
            RunIcons.Find("ShopItemImages", "MeteorNecromancer"),
            "",
            LocalizationManager.Instance.GetString("UICompensateForFirstNecromancer"));
}
