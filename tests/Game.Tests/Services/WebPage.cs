/*
 * Plays a web server inside the test, on a loopback socket and on the test's own thread, one
 * visitor at a time. Answer accepts a connection, reads the request and writes the reply; Serve
 * then runs the game's main-thread work until that reply has been taken, and Fail goes through
 * Serve with a spoilt answer or sends none at all. Answer runs no frames while it waits, so a
 * request that needs one to set out must be on its way before the call.
 */
namespace Dusmere.Game.Tests;

using System;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading;
using Dusmere.Engine;
using Xunit;

/// <summary>A page on this computer that answers when the test says so.</summary>
internal sealed class WebPage : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>
    /// Port 0 lets the system pick a free port, which is known only once the constructor has
    /// started the listener.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public WebPage() => listener.Start();

    /// <summary>The ways in which a server lets its visitor down.</summary>
    public enum Failure
    {
        ErrorStatus,
        Redirection,
        Garbage,
        Huge,
        Silence,
    }

    public Uri Address => new("http://" + listener.LocalEndpoint);

    /// <summary>
    /// Requests that have ended in whatever way, so one that ran out of time counts as well; Fail
    /// needs that for Silence.
    /// </summary>
    private static int Answered => WebRequests.Current.Sent - WebRequests.Current.Pending;

    /// <summary>Answers the next visitor, and gives its whole request.</summary>
    public string Answer(string body, string headers = "", int status = 200)
    {
        // AcceptTcpClient alone would block without limit, so the poll turns a missing request
        // into a failure after 30 seconds.
        Assert.True(listener.Server.Poll(Patience, SelectMode.SelectRead), "nobody came");
        using var visitor = listener.AcceptTcpClient();
        var stream = visitor.GetStream();
        var head = new StringBuilder();
        // Read byte by byte to stop right behind the blank line that ends the headers; a larger
        // read could swallow part of the body.
        while (head.Length < 4 || head.ToString(head.Length - 4, 4) != "\r\n\r\n")
        {
            head.Append(stream.ReadByte() is >= 0 and var next ? (char)next : throw new EndOfStreamException());
        }

        // The leading zero makes a request without a Content-Length parse as 0, and then no body
        // is read.
        byte[] sent = new byte[("0" + Regex.Match(head.ToString(), @"(?<=Content-Length: )\d+").Value).ToInt()];
        stream.ReadExactly(sent);
        try
        {
            string answer = $"HTTP/1.1 {status} Said\r\n{headers}Connection: close\r\n"
                + $"Content-Length: {Encoding.UTF8.GetByteCount(body)}\r\n\r\n";
            stream.Write(Encoding.UTF8.GetBytes(answer + body));
        }
        catch (IOException)
        {
            // The visitor has had enough.
        }

        return head + Encoding.UTF8.GetString(sent);
    }

    /// <summary>Answers, and runs frames until the game has taken the answer.</summary>
    public string Serve(string body, string headers = "", int status = 200)
    {
        // Counted before answering, or a request that ended at once would leave no rise to wait
        // for.
        int answered = Answered;
        string request = Answer(body, headers, status);
        RunUntilMoreThan(answered);
        return request;
    }

    /// <summary>Has the game ask, and lets it down with as much of a good answer as the failure allows.</summary>
    public void Fail(Failure failure, string goodBody, Action ask)
    {
        WebRequests.Current.TimeLimit = failure == Failure.Silence ? TimeSpan.FromMilliseconds(50) : Patience;
        ask();
        // Patience is restored before the outcome is awaited, so Silence relies on a request
        // taking its limit when it is made.
        WebRequests.Current.TimeLimit = Patience;
        Assert.Equal(1, WebRequests.Current.Pending);
        switch (failure)
        {
            case Failure.ErrorStatus:
                Serve(goodBody, status: 500);
                break;
            case Failure.Redirection:
                Serve(goodBody, $"Location: {Address}elsewhere\r\n", 307);
                break;
            case Failure.Garbage:
                // Cuts off the last character, so the good body must not be empty.
                Serve(goodBody[..^1]);
                break;
            case Failure.Huge:
                // The padding alone is as long as the limit, so the good body in front of it
                // carries the answer over.
                Serve(goodBody + new string(' ', WebRequests.LongestAnswer));
                break;
            default:
                RunUntilMoreThan(Answered);
                break;
        }
    }

    public void Dispose() => listener.Dispose();

    private static void RunUntilMoreThan(int answered) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            GameContext.Current.Get<MainThread>().Run();
            return Answered > answered;
        },
        Patience));
}
