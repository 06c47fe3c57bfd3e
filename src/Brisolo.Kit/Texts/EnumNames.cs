namespace Brisolo;

/// <summary>Names of enum members for everyday use. <c>ToString</c> boxes, and works its names out anew after a garbage collection.</summary>
public static class EnumNames
{
    public static string Name<T>(this T member)
        where T : struct, Enum => Known<T>.Names.TryGetValue(member, out string? name) ? name : member.ToString();

    static class Known<T>
        where T : struct, Enum
    {
        internal static readonly Dictionary<T, string> Names = Enum.GetValues<T>().Distinct().ToDictionary(member => member, member => member.ToString());
    }
}
