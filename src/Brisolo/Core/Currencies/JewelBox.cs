/*
 * Keeps two amounts in range and moves them together to and from one JSON file. Each setter clamps
 * through Amount, so Load, which assigns through the properties, can't bring in a value outside 0
 * to int.MaxValue.
 */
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

    public void Load() => (Jewel, Token) = FileIOUtil.Load(FileName, Parse);

    static (int Jewel, int Token) Parse(string text)
    {
        ILookup<string, string> members = FileIOUtil.MembersOf(text).ToLookup(member => member.Key, member => member.Value);
        // Lookups keep file order, so of two members with one name the last counts: "5" then "7"
        // gives 7. A missing name yields an empty group, and the fallback is parsed instead.
        return (Amount.Read(JewelMember, members[JewelMember].LastOrDefault("")), Amount.Read(TokenMember, members[TokenMember].LastOrDefault("0")));
    }

    static string Write(long amount) => amount.ToString(CultureInfo.InvariantCulture);
}
