namespace Hearth;

/// <summary>Opens pages outside the game. Texts may bring addresses along, so nothing but a web page is ever opened.</summary>
public static class WebAddress
{
    /// <summary>The player's browser, when the game runs in a window.</summary>
    public static Action<Uri>? Browser { get; set; }

    public static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? page) && (page.Scheme == Uri.UriSchemeHttps || page.Scheme == Uri.UriSchemeHttp))
            Browser?.Invoke(page);
        else
            Log.Warning($"This is no web page: \"{address}\".");
    }
}
