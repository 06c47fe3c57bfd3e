namespace Brisolo;

/// <summary>The heights of letters in windows. The smallest can still be read on a laptop.</summary>
public static class TextSizes
{
    public const float Small = 24;
    public const float Body = 29;
    public const float Heading = 35;
    public const float Amount = 44;
}
