using System.Text.Json.Nodes;
using Brisolo.Game.Util;

namespace Brisolo;

/// <summary>A small file of amounts by name. It is written only when something in it has changed.</summary>
sealed class AmountFile(string fileName)
{
    string stored = "";

    internal bool Save(JsonObject amounts)
    {
        string text = JsonText.Of(amounts);
        return text == stored || FileIOUtil.Save(fileName, stored = text);
    }

    internal IReadOnlyList<KeyValuePair<string, string>> Load()
    {
        IReadOnlyList<KeyValuePair<string, string>> members = FileIOUtil.LoadMembers(fileName);
        stored = JsonText.Of(new JsonObject(members.DistinctBy(member => member.Key).Select(member => new KeyValuePair<string, JsonNode?>(member.Key, member.Value))));
        return members;
    }
}
