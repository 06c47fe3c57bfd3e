using System.Security.Cryptography;
using System.Text;

namespace Hearth;

/// <summary>
/// Preferences that nobody else may read, such as a login. They are sealed with a key that lies in a file which only the
/// player's own account can open, so the preferences and their copy give nothing away.
/// </summary>
public static class Secrets
{
    const string KeyFile = "SecretsKey";
    const string Ending = ".sealed";
    const int NonceBytes = 12;
    const int TagBytes = 16;

    /// <summary>Empty when there is none, or when it can't be opened with this key.</summary>
    public static string GetText(string name)
    {
        try
        {
            Span<byte> stored = Convert.FromBase64String(Preferences.GetText(name + Ending));
            if (stored.Length < NonceBytes + TagBytes)
                return "";
            using var cipher = new AesGcm(Key(), TagBytes);
            byte[] plain = new byte[stored.Length - NonceBytes - TagBytes];
            cipher.Decrypt(stored[..NonceBytes], stored[(NonceBytes + TagBytes)..], stored.Slice(NonceBytes, TagBytes), plain);
            return Encoding.UTF8.GetString(plain);
        }
        catch (Exception failure) when (failure is FormatException or CryptographicException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The secret {name} can't be read: {failure.Message}");
            return "";
        }
    }

    public static void SetText(string name, string text)
    {
        byte[] plain = Encoding.UTF8.GetBytes(text);
        Span<byte> stored = [.. RandomBytes()[..NonceBytes], .. new byte[TagBytes + plain.Length]];
        using var cipher = new AesGcm(Key(), TagBytes);
        cipher.Encrypt(stored[..NonceBytes], plain, stored[(NonceBytes + TagBytes)..], stored.Slice(NonceBytes, TagBytes));
        Preferences.SetText(name + Ending, Convert.ToBase64String(stored));
    }

    static byte[] Key()
    {
        string path = Storage.PathOf(KeyFile);
        if (!File.Exists(path))
        {
            var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using var file = new FileStream(path, options);
            file.Write(RandomBytes());
        }

        return Patience.Try(() => File.ReadAllBytes(path));
    }

    // The one place where the game's dice won't do: they can be seeded.
#pragma warning disable RS0030
    static byte[] RandomBytes() => RandomNumberGenerator.GetBytes(32);
#pragma warning restore RS0030
}
