using System.Globalization;
using System.Text.Json.Nodes;
using Brisolo.Game.Util;

namespace Brisolo;

/// <summary>Jewels and tokens, and the file in which they lie.</summary>
public sealed class JewelBox
{
    const string FileName = "JewelTokenSave";
    const string JewelMember = "jewel";
    const string TokenMember = "token";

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

    public bool Save() => FileIOUtil.Save(FileName, JsonText.Of(new JsonObject { [JewelMember] = Write(Jewel), [TokenMember] = Write(Token) }));

    /// <summary>False when there was nothing to load.</summary>
    public bool Load()
    {
        Jewel = Token = 0;
        IReadOnlyList<KeyValuePair<string, string>> stored = FileIOUtil.LoadMembers(FileName);
        foreach ((string name, string value) in stored)
        {
            if (!long.TryParse(value, CultureInfo.InvariantCulture, out long amount))
                Log.Error($"[LoadJewelTokenFile] \"{name}\" is no number: \"{value}\".");
            else if (name == JewelMember)
                Jewel = amount;
            else if (name == TokenMember)
                Token = amount;
        }

        return stored.Count > 0;
    }

    static string Write(long amount) => amount.ToString(CultureInfo.InvariantCulture);
}
