namespace Dusmere.Analytics;

using System;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Turns the events of the game into reports. Raisers never talk to the service themselves.</summary>
public sealed class AnalyticsManager : Singleton<AnalyticsManager>, IDisposable
{
    private const string key_newAccount = "analytics_newAccount";

    /// <summary>None unless the game was given a service and the settings a key for it.</summary>
    private IAnalyticsService? service;

    /// <summary>This device began with this version of the reports: its steps are counted under keys of their own.</summary>
    public bool IsNewAccountData { get; private set; }

    /// <summary>To be called before the account is loaded, which would make a first start look like a later one.</summary>
    public void Init()
    {
        if (!AccountDataManager.Instance.IsHasAccountData())
        {
            Preferences.Current.SetInt(key_newAccount, 1);
        }

        IsNewAccountData = Preferences.Current.GetInt(key_newAccount) != 0;
        StartService();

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

    public void Dispose() => service?.Stop();

    private static string? ItemName(QellData.Item item) =>
        ConfigureManager.Instance.GetItem(item.Id) is { } row ? LocalizationManager.Instance.GetString(row.itemName) : null;

    private void StartService()
    {
        var settings = ServiceSettings.Current;
        if (settings.AnalyticsAppId.Length > 0 && GameContext.Current.Find<IAnalyticsService>() is { } given)
        {
            Debug.Log("Analytics  init begin ");
            given.Start(settings.AnalyticsAppId, settings.AnalyticsChannel);
            Debug.Log("Analytics  init completed ");
            given.SetAnonymousAccount(given.DeviceId);
            service = given;
        }
    }

    private void OnAnalyticsEvent(AnalyticsEvent e)
    {
        e.EventParams?.Init();
        if (e.EventParams is { isEnable: true } parameters)
        {
            string id = parameters.GetActionID() + "s";
            service?.SendEvent(id, parameters.ParamsDict);
            Debug.LogFormat("#Analytics#{0}", id);
        }
    }

    private void OnStatEventUseItem(StatEventUseItem e)
    {
        if (service is not null && ItemName(e.Item) is { } name)
        {
            service.SendUse(name, e.Item.Num);
        }
    }

    private void OnStatEventBuyItemWithStarDust(StatEventBuyItemWithStarDust e)
    {
        if (service is not null && ItemName(e.Item) is { } name)
        {
            service.SendPurchase(name, e.Item.Num, e.StarDust);
        }
    }

    private void OnStatEventBuyShopItemWithDust(StatEventBuyShopItemWithDust e) =>
        service?.SendPurchase(e.Config.name ?? "", e.Num, e.StarDust);
}
