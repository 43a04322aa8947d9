namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>On a button of the shop: tells a minor what may be spent in a month. From everybody else it hides.</summary>
public sealed class AssistCertificationForNotAdultTip : Component, IInterfaceElement
{
    protected override void OnCreated() => this.Listen<CampsiteUIEventRefreshCertificationShopTipButton>(RefreshButton);

    protected override void OnStarted()
    {
        RefreshButton();
        if (!Object.ActiveSelf)
        {
            return;
        }

        (Get<Button>() ?? Object.Add<Button>()).Click.Add(CertificationPrompts.ShowSpendingRule);
        if (Preferences.Current.GetInt(PrefKeyCenter.KeyHasShowAntiRuleForShop) == 0)
        {
            Preferences.Current.SetInt(PrefKeyCenter.KeyHasShowAntiRuleForShop, 1);
            CertificationPrompts.ShowSpendingRule();
        }
    }

    private void RefreshButton() => Object.SetActive(CountryManager.Instance.IsChina && !CertificationManager.Instance.IsAdult());
}
