/*
 * Gives the pools their builders for items and souvenirs. Define registers one for each kind, and
 * Build later picks the component that fits the kind and copies the model's measures into it. The
 * models, those of the themes included, must be defined first, because Define itself checks
 * whether a mesh is known.
 */
namespace Brisolo.Content;

/// <summary>Everything that can be carried, as the pools make it: each thing is as large as its model, so that stacks stand close.</summary>
static class CarriedThings
{
    const int FoodAtHand = 20;
    const int NotesAtHand = 100;

    internal static void Define()
    {
        foreach (ItemType kind in Enum.GetValues<ItemType>())
        {
            string model = Common.Helper.GetItemTypeOffset(kind).ToString();
            // A kind whose model isn't known by now gets no pool, and Build relies on this check
            // when it takes the mesh as present.
            if (kind != ItemType.Jewel && Assets.Has<Mesh>(Models.Folder + model))
                PoolTemplate.Define(kind, parent => Build(kind, model, parent), kind == ItemType.Money ? NotesAtHand : FoodAtHand);
        }

        for (GoodsType kind = 0; kind < GoodsType.Total; kind++)
            DefineSouvenir(kind);
    }

    static void DefineSouvenir(GoodsType kind) => PoolTemplate.Define(kind, parent =>
    {
        var thing = new SceneObject(kind.ToString(), parent);
        thing.Add<ModelView>(view => view.Mesh = Models.Get(kind.ToString()));
        thing.Add<Goods>(souvenir => (souvenir.goodsType, souvenir.itemType) = (kind, ItemType.Total));
        return thing;
    });

    static SceneObject Build(ItemType kind, string model, SceneObject? parent)
    {
        var thing = new SceneObject(kind.ToString(), parent);
        Mesh mesh = Models.Get(model)!;
        bool isBox = PackageLook.Fits(model);
        if (!isBox)
            thing.Add<ModelView>(view => view.Mesh = mesh);
        // Boxes are asked about before IsPackage: PackageLook dresses them, so they got no
        // ModelView above, while the other packages show their plain mesh.
        if (kind == ItemType.Money)
            thing.Add<Money>(SetUp).Object.Add<MoneyChangerForModel>();
        else if (isBox)
            PackageLook.Dress(thing.Add<PackageItem>(SetUp), model);
        else if (kind.IsPackage())
            thing.Add<PackageItem>(SetUp);
        else
            thing.Add<Item>(SetUp);
        return thing;

        // Stores the kind that was asked for, not the model's, so kinds that share one model stay
        // apart.
        void SetUp(Item item)
        {
            item.itemType = kind;
            (item.itemSizeX, item.itemSizeY, item.itemSizeZ) = (mesh.Bounds.Size.X, mesh.Bounds.Size.Y, mesh.Bounds.Size.Z);
        }
    }
}
