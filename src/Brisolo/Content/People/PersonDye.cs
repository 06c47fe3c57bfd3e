namespace Brisolo.Content;

/// <summary>The colours that each person has for themselves, by the numbers that their meshes name.</summary>
public static class PersonDye
{
    public const int Skin = 1;
    public const int Hair = 2;
    public const int Top = 3;
    public const int Bottom = 4;
    public const int Shoes = 5;
    public const int Trim = 6;
    public const int Hat = 7;
    public const int Apron = 8;
}
