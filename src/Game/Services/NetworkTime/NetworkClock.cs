namespace Dusmere.Game;

using System;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;
using Dusmere.Engine;

/// <summary>
/// The time by the "Date" header of a web page. Nothing ever waits for the answer: until it comes, and without an address
/// always, the computer's clock serves.
/// </summary>
public sealed class NetworkClock
{
    private static readonly TimeSpan AnswerTimeout = TimeSpan.FromSeconds(20);
    private static readonly TimeSpan Interval = TimeSpan.FromMinutes(10);

    private long lastAsked;
    private long ticksAhead;

    /// <summary>The time, with what the last answer has shown the computer's clock to be off.</summary>
    public DateTimeOffset Now => DeviceClock.Now.ToUniversalTime().AddTicks(Interlocked.Read(ref ticksAhead));

    /// <summary>Asks the page, unless it was asked a short while ago.</summary>
    public void Refresh()
    {
        bool isDue = lastAsked == 0 || TimeProvider.System.GetElapsedTime(lastAsked) > Interval;
        if (isDue && GameContext.Current.Get<ServiceSettings>().NetworkTimeAddress is { } address)
        {
            lastAsked = TimeProvider.System.GetTimestamp();
            _ = Ask(address, DeviceClock.Now, lastAsked);
        }
    }

    private async Task Ask(Uri address, DateTimeOffset deviceTime, long asked)
    {
        try
        {
            using var client = new HttpClient { Timeout = AnswerTimeout };
            using var question = new HttpRequestMessage(HttpMethod.Head, address);
            using var answer = await client.SendAsync(question).ConfigureAwait(false);
            if (answer.Headers.Date is { } date)
            {
                Interlocked.Exchange(ref ticksAhead, (date - deviceTime - TimeProvider.System.GetElapsedTime(asked)).Ticks);
            }
        }
        catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException)
        {
            // No network: the last known difference stays.
        }
    }
}
