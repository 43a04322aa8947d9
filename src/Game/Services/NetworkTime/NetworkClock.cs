namespace Dusmere.Game;

using System;
using System.Net;
using System.Net.Http;
using System.Threading.Tasks;

/// <summary>
/// The time by the "Date" header of a web page. Nothing ever waits for the answer: until it comes, and without an address
/// always, the computer's clock serves.
/// </summary>
public sealed class NetworkClock
{
    internal static readonly TimeSpan AnswerTimeout = TimeSpan.FromSeconds(20);

    /// <summary>No page has told an earlier year since there is this game, and who tells a much later one has no clock.</summary>
    private const int FirstYear = 2024;
    private const int LastYear = 2199;

    private static readonly TimeSpan Interval = TimeSpan.FromMinutes(10);

    private long lastAsked;
    private volatile Answer? answer;

    /// <summary>The last answer and the time that has passed since: setting the computer's clock doesn't move it.</summary>
    public DateTimeOffset Now => answer is { } last
        ? last.Date + TimeProvider.System.GetElapsedTime(last.Timestamp)
        : DeviceClock.Now.ToUniversalTime();

    /// <summary>Asks the page, unless it was asked a short while ago.</summary>
    public void Refresh()
    {
        bool isDue = lastAsked == 0 || TimeProvider.System.GetElapsedTime(lastAsked) > Interval;
        if (isDue && ServiceSettings.Current.NetworkTimeAddress is { } address)
        {
            lastAsked = TimeProvider.System.GetTimestamp();
            _ = Task.Run(() => Ask(address));
        }
    }

    private async Task Ask(Uri address)
    {
        try
        {
            // A redirection tells the time too, and is not followed to a host that no setting names.
            using var client = new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = AnswerTimeout };
            using var page = await client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead).ConfigureAwait(false);
            if (page is { StatusCode: < HttpStatusCode.BadRequest, Headers.Date: { Year: >= FirstYear and <= LastYear } date })
            {
                answer = new Answer(date, TimeProvider.System.GetTimestamp());
            }
        }
        catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException)
        {
            // No network: the last answer serves on.
        }
    }

    private sealed record Answer(DateTimeOffset Date, long Timestamp);
}
