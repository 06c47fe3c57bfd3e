namespace Brisolo;

/// <summary>
/// The column of boxes at the top of the screen. Whoever shows or hides some of them asks for a <see cref="Refresh"/>
/// afterwards, which closes the gaps.
/// </summary>
public sealed class CurrencyView : Component
{
    const float Scale = 1.4f;
    const float PositionX = -10;
    static readonly float[] positionY = [-35.5f, -79.5f, -123.5f, -167.5f];

    readonly SortedDictionary<ECurrencyUIType, UiRect> _currencyDic = [];
    readonly List<UiRect> _activeCurrencyList = [];

    public static CurrencyView Build(SceneObject parent, string name)
    {
        SceneObject column = parent.AddBox(name).Pin(Anchor.TopRight).Sized(0, 0).Object;
        column.LocalScale = new Vector3(Scale);
        return column.Add<CurrencyView>();
    }

    /// <summary>An empty place in the column, at the right edge of the screen.</summary>
    public UiRect Add(ECurrencyUIType type, float width, float height, bool isShown)
    {
        UiRect box = Object.AddBox($"{type}Box").Pin(Anchor.TopRight).Sized(width, height);
        box.Pivot = new Vector2(1, 0.5f);
        Put(box, 0);
        box.Object.Active = isShown;
        return _currencyDic[type] = box;
    }

    public void ActiveCurrency(ECurrencyUIType type) => SetActive(type, true);

    public void InActiveCurrency(ECurrencyUIType type) => SetActive(type, false);

    public bool IsActiveCurrecy(ECurrencyUIType type) => _currencyDic.TryGetValue(type, out UiRect? box) && box.Object.Active;

    /// <summary>Whether a box covers something of that part of the screen.</summary>
    public bool LiesOver(Rect part)
    {
        for (int i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is { Active: true } box && box.Get<UiRect>()!.ScreenRect.Overlaps(part))
                return true;
        }

        return false;
    }

    public void Refresh()
    {
        _activeCurrencyList.Clear();
        foreach ((ECurrencyUIType type, UiRect box) in _currencyDic)
        {
            if (IsActiveCurrecy(type))
                _activeCurrencyList.Add(box);
            else if (type == ECurrencyUIType.MaxMoney)
                Put(box, 0);
        }

        // One box alone stays where it is, and for all five there are no places.
        if (_activeCurrencyList.Count is < 2 or > 4)
            return;
        for (int place = 0; place < _activeCurrencyList.Count; place++)
            Put(_activeCurrencyList[place], place);
    }

    void SetActive(ECurrencyUIType type, bool isShown)
    {
        if (_currencyDic.TryGetValue(type, out UiRect? box))
            box.Object.Active = isShown;
    }

    static void Put(UiRect box, int place) => box.AnchoredPosition = new Vector2(PositionX, positionY[place]);
}
