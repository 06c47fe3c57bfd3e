using System.Globalization;

namespace Vantrel.UI;

/// <summary>Shows a number as a row of pictures, which it borrows from pools. Printing makes no garbage, so a number may count up.</summary>
public sealed class PrintImageText : Component
{
    const int MostLetters = 64;         // enough for the largest float with its commas
    static readonly Vector2 RowSize = new(1000, 200);

    readonly List<ImageTextModuleOnCanvas> _list = [];
    RowLayout? row;
    ImageTextPools? ownPools;
    ImageTextThemeData? _currentThemeData;

    public ImageTextTheme Theme { get; set; }

    /// <summary>A comma between groups of three digits.</summary>
    public bool NeedComma { get; set; }

    public bool NeedSign { get; set; }

    /// <summary>One size for all glyphs; without it each has that of its theme.</summary>
    public Vector2? FontSize { get; set; }

    public float Spacing { get; set; }

    public Padding PaddingOffset { get; set; }

    public Anchor Align { get; set; } = Anchor.Center;

    /// <summary>The glyphs that show, from left to right.</summary>
    public IReadOnlyList<ImageTextModuleOnCanvas> Shown => _list;

    public void PrintText(long number) => Print(number, NeedComma ? "N0" : "F0");

    /// <summary>With two decimals.</summary>
    public void PrintText(float number) => Print(Math.Round(number * 100.0) / 100, NeedComma ? "N2" : "F2");

    public void HideText()
    {
        foreach (ImageTextModuleOnCanvas glyph in _list)
            glyph.ReturnToPool();
        _list.Clear();
    }

    public void ChangeAlpha(float alpha) => row?.Object.Get<CanvasGroup>()!.Alpha = alpha;

    /// <summary>Tints the glyphs that show. They take the tint back into their pools.</summary>
    public void ChangeColor(Color color)
    {
        foreach (ImageTextModuleOnCanvas glyph in _list)
            glyph.SetColor(color);
    }

    /// <summary>Gives the printer pools of its own for its theme.</summary>
    public void CreateInnerObjectPool()
    {
        ownPools ??= new ImageTextPools(new SceneObject("ParentOfPools", Object));
        if (ImageTextSetting.Instance.DataOf(Theme) is not { } data)
            Log.Error("Theme is None");
        else if (ownPools.Has(Theme))
            Log.Error($"Aleay created theme pool : {Theme}");
        else
            ownPools.Add(data);
    }

    protected override void OnStart()
    {
        if (Object.GetInParents<Canvas>() == null)
        {
            Log.Error("There is No Parent Canvas, please do canvas setting.");
            return;
        }

        SceneObject parent = new SceneObject("Parent", Object).Add<UiRect>().Sized(RowSize.X, RowSize.Y).Object;
        parent.Add<CanvasGroup>(static group => (group.Interactable, group.BlocksPresses) = (false, false));
        row = parent.Add<RowLayout>();
        if (ImageTextSetting.Instance.SetInnerObjectPool && ownPools?.Has(Theme) != true)
            CreateInnerObjectPool();
    }

    static CharacterType GlyphOf(char letter) => letter switch
    {
        ',' => CharacterType.Comma,
        '.' => CharacterType.Period,
        >= '0' and <= '9' => (CharacterType)(letter - '0'),
        _ => CharacterType.None,
    };

    void Print<T>(T number, string format)
        where T : INumber<T>
    {
        if (row == null || Theme == ImageTextTheme.None)
        {
            Log.Error(row == null ? "no init complete" : "Please, Set 'Image Text Theme'");
            return;
        }

        HideText();
        if (_currentThemeData?.Theme != Theme)
            _currentThemeData = ImageTextSetting.Instance.DataOf(Theme);
        (row.Align, row.Spacing, row.Padding) = (Align, Spacing, PaddingOffset);
        if (NeedSign)
            Append(number < T.Zero ? CharacterType.Minus : CharacterType.Plus);
        Span<char> letters = stackalloc char[MostLetters];
        number.TryFormat(letters, out int length, format, CultureInfo.InvariantCulture);
        foreach (char letter in letters[..length])
            Append(GlyphOf(letter));
    }

    void Append(CharacterType glyph)
    {
        ImageTextModuleOnCanvas? module = ownPools != null
            ? ownPools.Take(Theme, glyph, row!.Object)
            : ImageTextManager.Instance.GetImageTextFromObjectPool(Theme, glyph, row!.Object);
        if (module == null)
            return;
        module.SetImageSize(FontSize ?? _currentThemeData![glyph].Size);
        _list.Add(module);
    }
}
