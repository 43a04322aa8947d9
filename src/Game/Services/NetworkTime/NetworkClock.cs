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
public sealed class NetworkClock : IDisposable
{
    private static readonly TimeSpan AnswerTimeout = TimeSpan.FromSeconds(20);

    private readonly HttpClient client = new() { Timeout = AnswerTimeout };
    private Task request = Task.CompletedTask;
    private long ticksAhead;

    /// <summary>The time, with what the last answer has shown the computer's clock to be off.</summary>
    public DateTimeOffset Now => DeviceClock.Now.ToUniversalTime().AddTicks(Interlocked.Read(ref ticksAhead));

    /// <summary>Asks again, unless an answer is still awaited.</summary>
    public void Refresh()
    {
        if (request.IsCompleted && GameContext.Current.Get<ServiceSettings>().NetworkTimeAddress is { } address)
        {
            request = Ask(address, DeviceClock.Now);
        }
    }

    public void Dispose() => client.Dispose();

    private async Task Ask(Uri address, DateTimeOffset deviceTime)
    {
        long asked = TimeProvider.System.GetTimestamp();
        try
        {
            using var question = new HttpRequestMessage(HttpMethod.Head, address);
            using var answer = await client.SendAsync(question, HttpCompletionOption.ResponseHeadersRead).ConfigureAwait(false);
            if (answer.Headers.Date is { } date)
            {
                Interlocked.Exchange(ref ticksAhead, (date - deviceTime - TimeProvider.System.GetElapsedTime(asked)).Ticks);
            }
        }
        catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException or ObjectDisposedException)
        {
            // No network: the last known difference stays.
        }
    }
}
