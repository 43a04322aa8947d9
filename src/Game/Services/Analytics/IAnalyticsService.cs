namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>An outside service that is told what players do. Without one in the game nothing is reported anywhere.</summary>
public interface IAnalyticsService
{
    string DeviceId { get; }

    void Start(string appId, string channel);

    void SetAnonymousAccount(string accountId);

    void SendEvent(string eventId, IReadOnlyDictionary<string, object> parameters);

    void SendPurchase(string item, int number, double price);

    void SendUse(string item, int number);

    void Stop();
}
