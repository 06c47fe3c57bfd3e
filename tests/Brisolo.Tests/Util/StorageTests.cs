using Brisolo.Content;

namespace Brisolo.Tests.Util;

public class StorageTests
{
    [Fact]
    public void Every_id_has_its_picture_or_sound()
    {
        AllContent.Define();
        Assert.All(Enum.GetValues<SpriteId>().SkipLast(1), id => Assert.NotNull(SpriteStorage.Get(id)));
        Assert.All(Enum.GetValues<OfferRewardId>().Skip(1).SkipLast(1), id => Assert.NotNull(SpriteStorage.Get(id)));
        Assert.All(Enum.GetValues<LevelUpRewardId>().Skip(1).SkipLast(1), id => Assert.NotNull(SpriteStorage.Get(id)));
        Assert.All(Enum.GetValues<SoundId>(), id => Assert.NotNull(AudioStorage.Get(id)));
        Assert.All(Enum.GetValues<Common.EMoneyType>(), type => Assert.NotNull(Common.Helper.GetMoneySprite(type)));

        ItemType[] served = [ItemType.Money, ItemType.Burger1, ItemType.Coke1, ItemType.Potato1, ItemType.Package1, ItemType.Burger3];
        Assert.All(served, item => Assert.NotNull(SpriteStorage.Get(item)));
        Assert.Null(SpriteStorage.Get(SpriteId.Total));
    }
}
