using System.Net;

namespace Zt;

/// <summary>One request to a web server. A routine waits until it <see cref="IsDone"/>; the rest can be read from then on.</summary>
public sealed class WebRequest
{
    static readonly TimeSpan UsualTimeout = TimeSpan.FromSeconds(60);

    readonly System.Threading.Tasks.Task work;

    WebRequest(HttpMethod method, string url, HttpContent? content, TimeSpan timeout, FileRest? rest = null)
    {
        Url = url;
        work = Send(method, content, timeout, rest);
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

    public long? ContentLength { get; private set; }

    public byte[] Bytes { get; private set; } = [];

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    public static WebRequest Get(string url, TimeSpan? timeout = null) => new(HttpMethod.Get, url, content: null, timeout ?? UsualTimeout);

    public static WebRequest Head(string url) => new(HttpMethod.Head, url, content: null, UsualTimeout);

    /// <summary>Asks for what a file still lacks, and writes it there as it comes.</summary>
    public static WebRequest GetRest(string url, FileRest rest) => new(HttpMethod.Get, url, content: null, UsualTimeout, rest);

    public static WebRequest Post(string url, string body, string contentType) =>
        new(HttpMethod.Post, url, new StringContent(body, new System.Net.Http.Headers.MediaTypeHeaderValue(contentType)), UsualTimeout);

    /// <summary>Holds the whole game up until the answer is there.</summary>
    public void Block() => work.Wait();

    async System.Threading.Tasks.Task Send(HttpMethod method, HttpContent? content, TimeSpan timeout, FileRest? rest)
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
            request.Headers.Range = rest?.Range;
            HttpCompletionOption until = rest == null ? HttpCompletionOption.ResponseContentRead : HttpCompletionOption.ResponseHeadersRead;
            using HttpResponseMessage response = await client.SendAsync(request, until).ConfigureAwait(false);
            (Status, Date, ContentLength) = (response.StatusCode, response.Headers.Date, response.Content.Headers.ContentLength);
            Error = IsHttpError ? $"HTTP {(int)Status}" : null;
            if (rest == null)
                Bytes = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
            else if (!IsHttpError)
                await rest.Take(response).ConfigureAwait(false);
        }
        catch (Exception failure)
        {
            Error = failure.Message;
        }
    }
}
