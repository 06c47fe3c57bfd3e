/*
 * Runs an HTTP server on a free loopback port and points the game's WebRequest at a handler that
 * uses no proxy. The constructor starts listening and leaves Serve running, which takes one
 * connection at a time, hands the request's head to the answer function and writes back what it
 * returns. Tests build that text with Answer and wait with RunUntil, which keeps the frames going
 * meanwhile.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Brisolo.Tests.Publisher;

/// <summary>A web server on this machine, and the game's way to it. It answers each request's head with a whole text.</summary>
sealed class LoopbackServer : IDisposable
{
    const int LongestWaitMilliseconds = 20_000;

    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly SocketsHttpHandler network = new() { UseProxy = false };

    public LoopbackServer(Func<string, string> answer)
    {
        listener.Start();
        Zt.WebRequest.Network = network;
        _ = Serve(answer);
    }

    public string Address => $"http://{listener.LocalEndpoint}";

    /// <summary>
    /// The length counts UTF-8 bytes, not characters, so "é" counts as 2.
    /// </summary>
    public static string Answer(int status, string body, string header = "") =>
        $"HTTP/1.1 {status} Answer\r\nConnection: close\r\n{header}Content-Length: {Encoding.UTF8.GetByteCount(body)}\r\n\r\n{body}";

    /// <summary>Answers come in real time, however fast the frames run.</summary>
    public static void RunUntil(Func<bool> holds) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            GameLoop.RunFrame();
            return holds();
        },
        LongestWaitMilliseconds));

    public void Dispose()
    {
        listener.Dispose();
        network.Dispose();
    }

    async Task Serve(Func<string, string> answer)
    {
        // Disposing the listener makes the pending accept throw, which ends this loop.
        while (true)
        {
            using TcpClient client = await listener.AcceptTcpClientAsync().ConfigureAwait(false);
            using var reader = new StreamReader(client.GetStream());
            var head = new StringBuilder();
            // A blank line ends the head, so a request's body is not handed on.
            while (reader.ReadLine() is { Length: > 0 } line)
                head.AppendLine(line);
            client.GetStream().Write(Encoding.UTF8.GetBytes(answer(head.ToString())));
        }
    }
}
