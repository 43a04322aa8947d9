namespace Dusmere.Analytics;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.Item;

/// <summary>Turns the events of the game into reports. Raisers never talk to the service themselves.</summary>
public sealed class AnalyticsManager : Singleton<AnalyticsManager>
{
    private const string key_newAccount = "analytics_newAccount";

    /// <summary>This device began with this version of the reports: its steps are counted under keys of their own.</summary>
    public bool IsNewAccountData { get; private set; }

    private static IAnalyticsService? Service => GameContext.Current.Find<IAnalyticsService>();

    /// <summary>To be called before the account is loaded, which would make a first start look like a later one.</summary>
    public void Init()
    {
        if (AccountDataManager.Instance.IsHasAccountData())
        {
            IsNewAccountData = Preferences.Current.GetInt(key_newAccount) != 0;
        }
        else
        {
            IsNewAccountData = true;
            Preferences.Current.SetInt(key_newAccount, 1);
        }

        var events = EventCenter.instance;
        events.AddListener<AnalyticsEvent>(OnAnalyticsEvent);
        events.AddListener<StatEventUseItem>(OnStatEventUseItem);
        events.AddListener<StatEventBuyItemWithStarDust>(OnStatEventBuyItemWithStarDust);
        events.AddListener<StatEventBuyShopItemWithDust>(OnStatEventBuyShopItemWithDust);
    }

    public void RaiseCustomEvent(AnalyticsParams? p)
    {
        if (p is not null)
        {
            EventCenter.instance.Raise(new AnalyticsEvent(p));
        }
    }

    private static void OnAnalyticsEvent(AnalyticsEvent e)
    {
        var parameters = e.EventParams;
        parameters.Init();
        if (parameters.isEnable)
        {
            string id = parameters.GetActionID() + "s";
            Service?.SendEvent(id, parameters.ParamsDict);
            Debug.LogFormat("#Analytics#{0}", id);
        }
    }

    private static void OnStatEventUseItem(StatEventUseItem e)
    {
        if (Service is { } service && ConfigureManager.Instance.GetItem(e.Item.Id) is { } row)
        {
            service.SendUse(ItemExtern.NameCH(row), e.Item.Num);
        }
    }

    private static void OnStatEventBuyItemWithStarDust(StatEventBuyItemWithStarDust e)
    {
        if (Service is { } service && ConfigureManager.Instance.GetItem(e.Item.Id) is { } row)
        {
            service.SendPurchase(ItemExtern.NameCH(row), e.Item.Num, e.StarDust);
        }
    }

    private static void OnStatEventBuyShopItemWithDust(StatEventBuyShopItemWithDust e) =>
        Service?.SendPurchase(e.Config.name ?? "", e.Num, e.StarDust);
}
