namespace Dusmere.Game;

using System;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading;
using System.Threading.Tasks;
using Dusmere.Engine;

/// <summary>
/// The way to the services' servers. A request never holds up a frame, is limited in time and size, and is answered exactly
/// once, on the main thread.
/// </summary>
public sealed class WebRequests : IDisposable
{
    public const int LongestAnswer = 256 * 1024;

    private static readonly JsonSerializerOptions PlainSigns = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    // No redirection: what is sent goes to the address that the settings name, and nowhere else.
    private readonly Lazy<HttpClient> client = new(static () =>
        new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
        {
            MaxResponseContentBufferSize = LongestAnswer,
        });

    public static WebRequests Current => GameContext.Current.Get<WebRequests>();

    public TimeSpan TimeLimit { get; set; } = NetworkClock.AnswerTimeout;

    /// <summary>Requests so far.</summary>
    public int Sent { get; private set; }

    /// <summary>Those of them that wait for their answer.</summary>
    public int Pending { get; private set; }

    public void Get(Uri address, Action<WebAnswer> then) => Send(new HttpRequestMessage(HttpMethod.Get, address), then);

    public void Post(Uri address, JsonObject body, Action<WebAnswer> then) =>
        Post(address, body.ToJsonString(PlainSigns), "application/json;charset=utf-8", then);

    public void Post(Uri address, string body, string contentType, Action<WebAnswer> then)
    {
        var content = new ByteArrayContent(Encoding.UTF8.GetBytes(body));
        content.Headers.ContentType = MediaTypeHeaderValue.Parse(contentType);
        Send(new HttpRequestMessage(HttpMethod.Post, address) { Content = content }, then);
    }

    public void Send(HttpRequestMessage request, Action<WebAnswer> then)
    {
        var main = GameContext.Current.Get<MainThread>();
        var limit = TimeLimit;
        Sent++;
        Pending++;
        _ = Task.Run(async () =>
        {
            var answer = await Ask(request, limit).ConfigureAwait(false);
            main.Post(() =>
            {
                Pending--;
                then(answer);
            });
        });
    }

    public void Dispose()
    {
        if (client.IsValueCreated)
        {
            client.Value.Dispose();
        }
    }

    private async Task<WebAnswer> Ask(HttpRequestMessage request, TimeSpan limit)
    {
        try
        {
            using var patience = new CancellationTokenSource(limit);
            using var response = await client.Value.SendAsync(request, patience.Token).ConfigureAwait(false);
            return response.IsSuccessStatusCode
                ? new WebAnswer(
                    Encoding.UTF8.GetString(await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false)).TrimStart('\uFEFF'))
                : new WebAnswer(null, $"HTTP {(int)response.StatusCode}");
        }
        catch (Exception failure)
        {
            // Its kind only: a message may quote the request, or the answer.
            return new WebAnswer(null, failure switch
            {
                HttpRequestException { HttpRequestError: var kind } => kind.ToString(),
                OperationCanceledException => "timeout",
                _ => failure.GetType().Name,
            });
        }
        finally
        {
            request.Dispose();
        }
    }
}
