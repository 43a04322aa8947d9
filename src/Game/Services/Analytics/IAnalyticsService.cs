namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>An outside service that is told what players do. Without one in the game nothing is reported anywhere.</summary>
public interface IAnalyticsService
{
    void SendEvent(string eventId, IReadOnlyDictionary<string, object> parameters);

    void SendPurchase(string item, int number, double price);

    void SendUse(string item, int number);
}
