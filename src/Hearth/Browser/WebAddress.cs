namespace Hearth;

/// <summary>Opens pages outside the game. Texts may bring addresses along, so nothing but a web page is ever opened.</summary>
public static class WebAddress
{
    /// <summary>The player's browser, when the game runs in a window.</summary>
    public static Action<Uri>? Browser { get; set; }

    /// <summary>False for an address that is no web page.</summary>
    public static bool Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? page) && (page.Scheme == Uri.UriSchemeHttps || page.Scheme == Uri.UriSchemeHttp))
        {
            Browser?.Invoke(page);
            return true;
        }

        Log.Warning($"This is no web page: \"{address}\".");
        return false;
    }
}
