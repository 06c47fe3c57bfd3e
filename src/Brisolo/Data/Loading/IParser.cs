namespace Vantrel.Statics;

/// <summary>Takes the text of one table after the other.</summary>
public interface IParser
{
    void ParseStatic(string key, string jsonString);
}
