namespace Brisolo.Content;

/// <summary>Models that each restaurant gets in its own colours. By name alone they have those of the first.</summary>
static class ThemedModels
{
    static readonly Dictionary<string, Action<Shape, Theme>> Drawings = [];
    static readonly Dictionary<(string Name, Theme Theme), Mesh> Drawn = [];

    internal static void Add(string name, Action<Shape, Theme> draw)
    {
        Drawings[name] = draw;
        Models.Add(name, shape => draw(shape, FirstRestaurant.Layout.Theme));
    }

    /// <summary>Any of <see cref="Models"/>: most look the same in every restaurant.</summary>
    internal static Mesh? Get(string name, Theme? theme)
    {
        if (theme == null || !Drawings.TryGetValue(name, out Action<Shape, Theme>? draw))
            return Models.Get(name);
        return Drawn.GetValueOrDefault((name, theme)) ?? (Drawn[(name, theme)] = Models.Draw(shape => draw(shape, theme)));
    }
}
