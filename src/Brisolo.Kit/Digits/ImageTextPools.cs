/*
 * Builds one object per theme below the root and, below that, one pool per glyph. A glyph's number
 * is its index in the theme's array, and both lookups rely on that. Release destroys the root,
 * which ends the use of this instance.
 */
namespace Vantrel.UI;

/// <summary>The glyph pools of some themes, below one object: the manager's, or a printer's own.</summary>
sealed class ImageTextPools(SceneObject root)
{
    readonly Dictionary<ImageTextTheme, ImageTextPool[]> _themePoolTable = [];

    internal SceneObject Root => root;

    internal bool Has(ImageTextTheme theme) => _themePoolTable.ContainsKey(theme);

    /// <summary>False for a theme that has its pools already.</summary>
    internal bool Add(ImageTextThemeData data)
    {
        if (Has(data.Theme))
        {
            Log.Error($"aleady in _themePoolTable : {data.Theme}");
            return false;
        }

        var place = new SceneObject(data.Theme.ToString(), root);
        // The position in Glyphs becomes the CharacterType, so a theme of ten pictures has digits
        // but no Comma, which is 10.
        _themePoolTable[data.Theme] = [.. data.Glyphs.Select((look, glyph) => ImageTextPool.Build(place, (CharacterType)glyph, look))];
        return true;
    }

    internal Picture? SpriteOf(ImageTextTheme theme, CharacterType glyph) =>
        _themePoolTable.GetValueOrDefault(theme)?.ElementAtOrDefault((int)glyph)?.Sprite;

    internal ImageTextModuleOnCanvas? Take(ImageTextTheme theme, CharacterType glyph, SceneObject parent)
    {
        if (glyph == CharacterType.None || !_themePoolTable.TryGetValue(theme, out ImageTextPool[]? pools))
            return null;
        // As uint a negative number becomes huge, so one comparison guards both ends.
        if ((uint)glyph >= pools.Length)
        {
            Log.Error("GetImageTextFromObjectPool error, out of length");
            return null;
        }

        ImageTextModuleOnCanvas? module = pools[(int)glyph].Get();
        module?.SetParent(parent);
        return module;
    }

    /// <summary>Glyphs that are lent go too.</summary>
    internal void Release()
    {
        // Lent glyphs hang below printers, where destroying the root would not reach them, so the
        // pools are released first, while the table still lists them.
        foreach (ImageTextPool pool in _themePoolTable.Values.SelectMany(static pools => pools))
            pool.Release();
        _themePoolTable.Clear();
        root.Destroy();
    }
}
