namespace Brisolo;

/// <summary>What stands on the table: a pile for each kind of food, and room for up to three of them.</summary>
public sealed partial class Table
{
    const int MaxFood = 50;                 // of one kind
    const float SecondsToMakeRoom = 0.2f;

    /// <summary>Where the food stands. A table for one kind has only the first place.</summary>
    public SceneObject ItemParent = null!;
    public SceneObject? _itemParent2;
    public SceneObject? _itemParent3;

    /// <summary>Where these places lie while one, two or three kinds are on the table.</summary>
    public Vector3 PARENT_POSITION_ONE_MENU;
    public Vector3[] PARENT_POSITION_TWO_MENU = new Vector3[2];
    public Vector3[] PARENT_POSITION_THREE_MENU = new Vector3[3];

    public SceneObject? tray;

    /// <summary>One for each place. The next meal uses them again, for whatever it brings.</summary>
    readonly List<FoodStack> piles = [];

    /// <summary>In the order in which they came.</summary>
    public Dictionary<ItemType, FoodStack> GetItems { get; } = [];

    /// <summary>Makes room for everything that somebody brings.</summary>
    public void SetFoodParent(List<Item> coming)
    {
        tray?.Active = true;
        int kinds = GetItems.Count;
        foreach (Item item in coming)
        {
            if (!GetItems.ContainsKey(item.itemType))
                GetItems.Add(item.itemType, NextPile(item.itemType));
        }

        if (GetItems.Count > kinds)
            SetParentsPosition();
    }

    FoodStack NextPile(ItemType kind)
    {
        if (piles.Count == GetItems.Count)
            piles.Add(new FoodStack(kind, MaxFood) { Place = PlaceOf(piles.Count) });
        FoodStack pile = piles[GetItems.Count];
        pile.ItemType = kind;
        return pile;
    }

    SceneObject PlaceOf(int kind) => kind switch
    {
        1 => _itemParent2 ?? ItemParent,
        2 => _itemParent3 ?? ItemParent,
        _ => ItemParent,
    };

    /// <summary>Nobody lays a table the same way twice.</summary>
    void SetParentsPosition()
    {
        ReadOnlySpan<Vector3> places = GetItems.Count switch
        {
            2 => PARENT_POSITION_TWO_MENU,
            3 => PARENT_POSITION_THREE_MENU,
            _ => new ReadOnlySpan<Vector3>(in PARENT_POSITION_ONE_MENU),
        };
        int first = Dice.Range(0, places.Length);
        for (int kind = 0; kind < places.Length; kind++)
            PlaceOf(kind).TweenLocalPosition(places[(first + kind) % places.Length], SecondsToMakeRoom);
    }

    /// <summary>One of the piles that are left; null when everything is eaten.</summary>
    FoodStack? GetMenu()
    {
        FoodStack? chosen = null;
        int found = 0;
        foreach (FoodStack pile in GetItems.Values)
        {
            if (pile.Count > 0 && Dice.IsNextChoice(ref found))
                chosen = pile;
        }

        return chosen;
    }

    void ClearFood()
    {
        foreach (Helping helping in helpings)
            helping.EatUp();
        helpings.Clear();
        foreach (FoodStack pile in GetItems.Values)
            pile.Empty();
        GetItems.Clear();
    }
}
