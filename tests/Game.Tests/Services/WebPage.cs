namespace Dusmere.Game.Tests;

using System;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text;

/// <summary>A page on this computer that answers when the test says so.</summary>
internal sealed class WebPage : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public WebPage() => listener.Start();

    public Uri Address => new("http://" + listener.LocalEndpoint);

    /// <summary>Answers the next visitor, and gives the first line of its request.</summary>
    public string Answer(string body, string headers = "")
    {
        using var visitor = listener.AcceptTcpClient();
        using var reader = new StreamReader(visitor.GetStream());
        string request = reader.ReadLine()!;
        visitor.GetStream().Write(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\n{headers}Content-Length: {body.Length}\r\n\r\n{body}"));
        return request;
    }

    public void Dispose() => listener.Dispose();
}
