/*
 * Shows up to three foods of one order, each in a row that sets the count held against the count
 * ordered, under a heading that carries the timer. Init gives the rows their foods, sizes the
 * balloon and pops it up; Refresh and RefreshTimer then only change what is written there. The
 * rows are made once, in the constructor, and used again by each Init.
 */
namespace Brisolo;

/// <summary>An order by phone: the time that is left, and for each food how much of it has been handed over.</summary>
public sealed class SpecialOrderBalloonView : HeadedBalloon
{
    const int MostKinds = 3;
    const float Width = 190;
    const float RowHeight = 46;
    const float PictureSize = 62;
    const float TickSize = 38;
    const float Scale = 0.8f;       // it stays for minutes in the middle of the room, and must leave the pads behind it in view
    static readonly Color Urgent = "#FF7A59";

    readonly Row[] _orderList = new Row[MostKinds];

    public SpecialOrderBalloonView(SceneObject parent, string name)
        : base(parent, name, Width, HeadingHeight)
    {
        Upper.Color = Urgent;
        // The parent is scaled and not the body, so the sizes in here stay unscaled: the width of
        // 190 takes up 152.
        Body.Object.Parent!.LocalScale *= Scale;
        for (int i = 0; i < MostKinds; i++)
            _orderList[i] = new Row(Contents, i);
    }

    /// <summary>Pops up over whoever stands there.</summary>
    /// <param name="counter">His zone's.</param>
    /// <param name="wanted">What is still missing.</param>
    /// <param name="held">What he has already.</param>
    public void Init(Vector3 position, Counter counter, IReadOnlyDictionary<EFoodType, int> wanted, IReadOnlyDictionary<EFoodType, int> held)
    {
        // A food may be in only one of the two, so their keys are joined. Sorting keeps the rows
        // in the same order whatever the dictionaries' own, and a fourth kind gets no row.
        EFoodType[] foods = [.. wanted.Keys.Union(held.Keys).Order().Take(MostKinds)];
        Array.ForEach(_orderList, static row => row.Clear());
        // Zip ends with the shorter list, so rows without a food stay hidden. With 2 held and 3
        // wanted the row reads 2/5.
        foreach ((Row row, EFoodType food) in _orderList.Zip(foods))
            row.Init(food, held.GetValueOrDefault(food), held.GetValueOrDefault(food) + wanted.GetValueOrDefault(food));
        // Two foods give 44 + 2 * 46 + 8 = 144.
        Body.Sized(Width, HeadingHeight + (foods.Length * RowHeight) + Margin);
        ShowOver(position, counter.Object);
    }

    /// <summary>
    /// A food that has no row changes nothing.
    /// </summary>
    public void Refresh(EFoodType foodType, int holdCount)
    {
        foreach (Row row in _orderList)
        {
            if (row.Food == foodType)
                row.Refresh(holdCount);
        }
    }

    public void RefreshTimer(ReadOnlySpan<char> timer) => Heading.WriteTimer(timer);

    sealed class Row
    {
        readonly SceneObject box;
        readonly Image picture;
        readonly Label count;
        readonly SceneObject tick;
        string ofOrdered = "";
        int ordered;

        internal Row(SceneObject list, int number)
        {
            box = list.AddBox($"Row{number + 1}").Band(Anchor.Top, number * RowHeight, RowHeight).Object;
            picture = box.AddPicture("Food", nameof(ItemType.Burger1), PictureSize);
            picture.Rect.Pin(Anchor.Left, -Margin / 2);
            count = box.AddText("Count", "", TextSizes.Body);
            count.Shrinks = true;
            count.Rect.Stretch(left: PictureSize - Margin);
            tick = picture.Object.AddPicture("Done", "IconTicked", TickSize).Object;
        }

        internal EFoodType Food { get; private set; } = EFoodType.None;

        /// <summary>
        /// The total must be set before Refresh, which writes it and compares with it for the tick.
        /// </summary>
        internal void Init(EFoodType food, int held, int inAll)
        {
            (Food, ordered, ofOrdered, box.Active) = (food, inAll, $"/{inAll}", true);
            picture.Picture = SpriteStorage.Get(Common.Helper.GetItemType(food));
            Refresh(held);
        }

        internal void Refresh(int held)
        {
            TMP_IntegerText.SetText(count, held, postfix: ofOrdered);
            tick.Active = held >= ordered;
        }

        internal void Clear() => (Food, box.Active) = (EFoodType.None, false);
    }
}
