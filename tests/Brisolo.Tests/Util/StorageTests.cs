/*
 * Goes through the enums of ids and checks that the storages have a picture, sound, mesh or
 * material for them. A new id without content makes a test here fail, so ids and content have to
 * be added together.
 */
using Brisolo.Content;

namespace Brisolo.Tests.Util;

public class StorageTests
{
    [Fact]
    public void Every_id_has_its_picture_or_sound()
    {
        // The content has to be defined before the storages are asked for it.
        AllContent.Define();
        // Leaves out the highest value, Total, which is a count and has no picture, as checked
        // below.
        Assert.All(Enum.GetValues<SpriteId>().SkipLast(1), id => Assert.NotNull(SpriteStorage.Get(id)));
        // Here the lowest value is left out as well as the highest.
        Assert.All(Enum.GetValues<OfferRewardId>().Skip(1).SkipLast(1), id => Assert.NotNull(SpriteStorage.Get(id)));
        Assert.All(Enum.GetValues<LevelUpRewardId>().Skip(1).SkipLast(1), id => Assert.NotNull(SpriteStorage.Get(id)));
        Assert.All(Enum.GetValues<SoundId>(), id => Assert.NotNull(AudioStorage.Get(id)));
        Assert.All(Enum.GetValues<Common.EMoneyType>(), type => Assert.NotNull(Common.Helper.GetMoneySprite(type)));

        ItemType[] served = [ItemType.Money, ItemType.Burger1, ItemType.Coke1, ItemType.Potato2, ItemType.Package1, ItemType.Burger3];
        Assert.All(served, item => Assert.NotNull(SpriteStorage.Get(item)));
        Assert.Null(SpriteStorage.Get(SpriteId.Total));
        Assert.NotNull(AudioStorage.Get(EventBGMId.Hawaii));
    }

    [Fact]
    public void No_two_ids_share_a_model_or_a_paper()
    {
        // Total equals the number of ids before it when they count up from 0. Missing meshes are
        // dropped and equal ones merged, so either lowers the count and fails the test.
        Assert.Equal((int)MeshId.Total, Enum.GetValues<MeshId>().Select(Common.Helper.GetMesh).OfType<Mesh>().Distinct().Count());
        // Papers are told apart by colour: two materials of the same colour count as one.
        Assert.Equal((int)MaterialId.Total,
            Enum.GetValues<MaterialId>().Select(Common.Helper.GetMaterial).OfType<MoneyLook>().DistinctBy(static look => look.Color).Count());
    }

    /// <summary>
    /// Index 9 and index 1000 have pictures but 10 has none, so the indexes are no unbroken range
    /// and an upper limit alone cannot check them.
    /// </summary>
    [Theory]
    [InlineData(9, 2, true)]
    [InlineData(1000, 0, true)]
    [InlineData(10, 0, false)]
    [InlineData(0, 3, false)]
    public void Only_a_purse_that_exists_has_pictures(int moneyIndex, int kind, bool exists) =>
        Assert.Equal(exists, Common.Helper.GetMoneySprite(Common.EMoneyType.Stack, kind, stageMoneyIndex: moneyIndex) != null);
}
