using System.Net;

namespace Zt;

/// <summary>Small services: those of <see cref="ToolCalls"/>, web requests, JSON, and the publisher's own library.</summary>
public sealed class ToolManager : MonoSingleton<ToolManager, ToolBase>, ToolBase
{
    /// <summary>The publisher's utility and cipher library. A desktop has none, and all its answers are null.</summary>
    public IJavaObject? Library { get; set; }

    public static string DictionaryToJson<TValue>(IReadOnlyDictionary<string, TValue> dict) => JsonRecord.Write(dict);

    public static bool IsJson(string jsonString) => JsonRecord.ReadObject(jsonString) != null;

    /// <summary>Posts to a server. Exactly one of the two handlers is called.</summary>
    public static async Steps Request(string url, string requestParams, Action<string>? onSuccess, Action<string>? onError)
    {
        bool isGameData = url.Contains("postLittleGameData", StringComparison.Ordinal);
        var request = WebRequest.Post(url, requestParams, isGameData ? "application/octet-stream" : "application/x-www-form-urlencoded");

        // Neither the parameters nor the answer go into the log: they may hold a login or a key.
        Write("HttpRequest url = " + request.UrlWithoutQuery);
        await Wait.Until(() => request.IsDone);
        if (request.Error is { } error)
        {
            Write($"HttpRequest NetworkError response: {error}, isHttpError: {request.IsHttpError}");
            onError?.Invoke(error);
            return;
        }

        Write($"HttpRequest responseCode:{(int)request.Status}");
        (request is { Status: HttpStatusCode.OK, Bytes.Length: > 0 } ? onSuccess : onError)?.Invoke(request.Text);
    }

    public void HttpRequest(string url, string requestParams, Action<string>? onSuccess, Action<string>? onError) =>
        StartRoutine(Request(url, requestParams, onSuccess, onError));

    public object? GetRandomString(params object?[] args) => Library?.Call(nameof(GetRandomString), args);
    public object? GenSign(params object?[] args) => Library?.Call(nameof(GenSign), args);
    public object? Base64Encode(params object?[] args) => Library?.Call(nameof(Base64Encode), args);
    public object? Md5(params object?[] args) => Library?.Call(nameof(Md5), args);
    public object? DicToString(params object?[] args) => Library?.Call(nameof(DicToString), args);
    public object? StringToDic(params object?[] args) => Library?.Call(nameof(StringToDic), args);
    public object? AesEncrypt(params object?[] args) => Library?.Call(nameof(AesEncrypt), args);
    public object? AesDecrypt(params object?[] args) => Library?.Call(nameof(AesDecrypt), args);
    public object? StreamRequestByte(params object?[] args) => Library?.Call(nameof(StreamRequestByte), args);
    public object? StreamResponseString(params object?[] args) => Library?.Call(nameof(StreamResponseString), args);

    protected override ToolBase init() => new ToolAndroid();

    static void Write(string line) => SdkLog.Write("HttpRequest", line);
}
