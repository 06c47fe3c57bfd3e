using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// A carrier's tray, with a column for each kind of food. With one kind there is no need for it: the column stands on the
/// hands.
/// </summary>
public sealed class Tray
{
    const float Thickness = 0.058f;

    static readonly Vector3 Shown = new(0, 1, 0.55f);
    static readonly Vector3 Hidden = new(0, 0.8f, 0.4f);
    static readonly Vector3 LiftWhenRiding = new(0, 0.3f, 0);

    /// <summary>Where the columns stand, by how many there are and by when each began.</summary>
    static readonly Vector3[][] Spots =
    [
        [new(0, 0.1f, 0)],
        [new(-0.2f, 0.1f, 0), new(0.2f, 0.1f, 0)],
        [new(0, 0.1f, 0.1f), new(0.25f, 0.1f, -0.12f), new(-0.25f, 0.1f, -0.15f)],
    ];

    readonly List<EFoodType> kinds = new((int)EFoodType.Total);
    readonly SceneObject place;
    readonly ModelView look;
    readonly SceneObject[] columns = new SceneObject[(int)EFoodType.Total];

    public Tray(SceneObject body)
    {
        place = new SceneObject("Tray", body) { LocalPosition = Hidden };
        look = new SceneObject("Look", place) { LocalPosition = new Vector3(0, -Thickness, 0) }
            .Add<ModelView>(view => (view.Mesh, view.Enabled) = (Models.Get("Tray"), false));
        var foods = new SceneObject("Foods", place) { LocalPosition = -Spots[0][0] };
        for (int food = 0; food < columns.Length; food++)
            columns[food] = new SceneObject($"{(EFoodType)food}", foods);
    }

    /// <summary>The tray itself; null while there is no need for it.</summary>
    public SceneObject? InHands => look.Enabled ? look.Object : null;

    public SceneObject ColumnOf(EFoodType food) => columns[(int)food];

    /// <summary>Makes room for each kind of food that is carried.</summary>
    public void Arrange(List<Item> carried, bool isRiding, bool isWanted)
    {
        FindKinds(carried);
        look.Enabled = isWanted || kinds.Count > 1;
        place.LocalPosition = (kinds.Count > 1 ? Shown : Hidden) + (isRiding ? LiftWhenRiding : default);

        // A fourth kind shares the place of the third.
        if (kinds.Count == 0 || kinds.Count > Spots.Length)
            return;
        Vector3[] spots = Spots[kinds.Count - 1];
        for (int food = 0; food < columns.Length; food++)
        {
            int began = kinds.IndexOf((EFoodType)food);
            columns[food].LocalPosition = spots[began < 0 ? ^1 : began];
        }
    }

    void FindKinds(List<Item> carried)
    {
        kinds.Clear();
        if (carried.Count == 0 || gameManager.IsSingleFoodCarry)
            return;
        foreach (Item item in carried)
        {
            EFoodType food = Common.Helper.GetEFoodType(item.itemType);
            if (food != EFoodType.None && !kinds.Contains(food))
                kinds.Add(food);
        }
    }
}
