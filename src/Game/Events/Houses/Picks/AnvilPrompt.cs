/*
 * Offers the cards that can be upgraded and passes the picked one to Forge, which upgrades it
 * through the anvil's cell and only then raises the analytics event.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The anvil upgrades one card for gold.</summary>
public sealed class AnvilPrompt : UpgradePickPrompt
{
    public AnvilPrompt(GridData cell)
        : base(PlayerData.Instance.CanUpGradeCards(), card => Forge(cell, card))
    {
        TitleKey = "Anvil";
        // A card id without a row costs 0 here instead of throwing.
        Price = static card => ConfigureManager.Instance.GetNewCard(card)?.GetCardUpgradeCost() ?? 0;
    }

    public string TalkKey { get; } =
        ConfigureManager.Instance.defaultConfig.AnvilNPC.ToParaList('|').RandMgrPop(popout: false, isUseSeed: true) ?? "";

    private static void Forge(GridData cell, int card)
    {
        BuildExtern.UpgradeCard(cell, card);
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsSmelterUpgradeCard(card)));
    }
}
