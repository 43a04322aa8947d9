namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The card that the monastery is to buy. In the tale told backwards it takes one without paying.</summary>
public sealed class MonasterySalePrompt : RemovePickPrompt
{
    public MonasterySalePrompt(GridData cell)
        : base([.. PlayerData.Instance.Hero.cards], card => Sell(cell, card))
    {
        TitleKey = "Monastery";
        DeleteDiscount = Share;
    }

    private static float Share => DataCenter.Instance.IsFlipMode() ? 0 : ConfigureManager.Instance.defaultConfig.RecycleCardGoldCoe;

    private static void Sell(GridData cell, int card)
    {
        BuildExtern.ForgetCard(cell, card, (int)(Share * (ConfigureManager.Instance.GetNewCard(card)?.cost ?? 0)));
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsCollectorSellCard(card)));
    }
}
