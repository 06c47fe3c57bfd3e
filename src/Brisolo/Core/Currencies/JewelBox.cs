using System.Globalization;
using System.Text.Json.Nodes;

namespace Brisolo;

/// <summary>Jewels and tokens, and the file in which they lie.</summary>
public sealed class JewelBox
{
    const string FileName = "JewelTokenSave";
    const string JewelMember = "jewel";
    const string TokenMember = "token";

    readonly AmountFile file = new(FileName);

    public long Jewel
    {
        get;
        set => field = Amount.Fit(value);
    }

    public long Token
    {
        get;
        set => field = Amount.Fit(value);
    }

    public bool Save() => file.Save(new JsonObject { [JewelMember] = Write(Jewel), [TokenMember] = Write(Token) });

    public void Load()
    {
        Jewel = Token = 0;
        foreach ((string name, string value) in file.Load())
        {
            if (!long.TryParse(value, CultureInfo.InvariantCulture, out long amount))
                Log.Error($"[LoadJewelTokenFile] \"{name}\" is no number: \"{value}\".");
            else if (name == JewelMember)
                Jewel = amount;
            else if (name == TokenMember)
                Token = amount;
        }
    }

    static string Write(long amount) => amount.ToString(CultureInfo.InvariantCulture);
}
