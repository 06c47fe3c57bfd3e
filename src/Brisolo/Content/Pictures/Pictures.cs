namespace Brisolo.Content;

/// <summary>Everything flat that one sees on the screen, by name. Icons and items have a grey twin, for what can't be had or isn't there.</summary>
public static class Pictures
{
    public const int IconSize = 96;

    internal const string Folder = "Picture/";
    const string GreyTwin = "Grey";

    public static void Define()
    {
        Treasures.Define();
        Foods.Define();
        ItemPictures.Define();
        Signs.Define();
        Features.Define();
        Upgrades.Define();
        Emblems.Define();
        Digits.Define();
        Moods.Define();
        StaffPictures.Define();
        ShopPictures.Define();
        WheelPictures.Define();
        TownPictures.Define();
        Panels.Define();
        ButtonFaces.Define();
        LoadingPictures.Define();
        FilmPictures.Define();
    }

    public static Picture? Get(string name) => Assets.Get<Picture>($"{Folder}{name}");

    /// <summary>A food or another thing that is carried.</summary>
    public static Picture? Of(ItemType item) => Assets.Get<Picture>($"{Folder}{item.Name()}");

    public static Picture? GreyTwinOf(ItemType item) => Assets.Get<Picture>($"{Folder}{item.Name()}{GreyTwin}");

    /// <summary>Makes an icon known, drawn on a sheet of 96 × 96.</summary>
    internal static void AddIcon(string name, Action<Pen> draw)
    {
        Add(name, () => new Picture(IconSize, IconSize, draw));
        AddGreyTwin(name);
    }

    internal static void AddGreyTwin(string name) => Add(name + GreyTwin, () => Get(name)!.InGrey());

    internal static void Add(string name, Func<Picture> make) => Assets.Define(Folder + name, make);
}
