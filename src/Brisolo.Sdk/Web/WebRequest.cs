using System.Net;

namespace Zt;

/// <summary>One request to a web server. A routine waits until it <see cref="IsDone"/>; the rest can be read from then on.</summary>
public sealed class WebRequest
{
    static readonly TimeSpan UsualTimeout = TimeSpan.FromSeconds(60);

    readonly System.Threading.Tasks.Task work;

    WebRequest(HttpMethod method, string url, HttpContent? content, TimeSpan timeout)
    {
        Url = url;
        work = Send(method, content, timeout);
    }

    /// <summary>The way out into the network. The shipped game sets none, so every request fails without opening a connection.</summary>
    public static HttpMessageHandler? Network { get; set; }

    public static bool IsInternetReachable => Network != null;

    public string Url { get; }

    /// <summary>The address as it may stand in a log: its query may carry a key.</summary>
    public string UrlWithoutQuery => Url.Split('?')[0];

    public bool IsDone => work.IsCompleted;

    /// <summary>Null when all went well.</summary>
    public string? Error { get; private set; }

    public bool IsHttpError => (int)Status >= (int)HttpStatusCode.BadRequest;

    public HttpStatusCode Status { get; private set; }

    public DateTimeOffset? Date { get; private set; }

    public byte[] Bytes { get; private set; } = [];

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    public static WebRequest Get(string url, TimeSpan? timeout = null) => new(HttpMethod.Get, url, content: null, timeout ?? UsualTimeout);

    public static WebRequest Post(string url, string body, string contentType) =>
        new(HttpMethod.Post, url, new StringContent(body, new System.Net.Http.Headers.MediaTypeHeaderValue(contentType)), UsualTimeout);

    /// <summary>Holds the whole game up until the answer is there.</summary>
    public void Block() => work.Wait();

    async System.Threading.Tasks.Task Send(HttpMethod method, HttpContent? content, TimeSpan timeout)
    {
        if (Network == null)
        {
            Error = "There is no network.";
            return;
        }

        try
        {
            using var client = new HttpClient(Network, disposeHandler: false) { Timeout = timeout };
            using var request = new HttpRequestMessage(method, Url) { Content = content };
            using HttpResponseMessage response = await client.SendAsync(request).ConfigureAwait(false);
            Bytes = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
            (Status, Date) = (response.StatusCode, response.Headers.Date);
            Error = IsHttpError ? $"HTTP {(int)Status}" : null;
        }
        catch (Exception failure)
        {
            Error = failure.Message;
        }
    }
}
