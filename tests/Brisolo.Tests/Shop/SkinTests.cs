/*
 * Checks what skins and decorations do to the cook, the prices and the workers, by calling the
 * managers directly instead of going through the skin screens. The game tests start a restaurant
 * of their own, note a plain value before anything is granted, and compare with it afterwards. The
 * last two build a small object by hand and start no restaurant.
 */
using Brisolo.Content;
using Brisolo.OnBoarding;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Shop;

/// <summary>What skins and decorations are good for, and how the cook comes by them outside the skin screens.</summary>
public class SkinTests
{
    static GameManager Game => Singletons.gameManager;

    static SkinManager Skins => Singletons.skinManager;

    [Fact]
    public void Every_skin_has_a_name_and_a_hat_of_its_own_and_every_restaurant_gives_one()
    {
        Begin();

        // The ids must run from 1 without a gap, because a skin is looked up as Skin.Data[id - 1].
        Assert.Equal(Enumerable.Range(1, Outfits.All.Count), Skin.Data.Select(static skin => skin.id));
        Assert.Distinct(Skin.Data.Select(static skin => skin.Name));
        Assert.Distinct(Outfits.All.Select(static look => look.Hat));
        Assert.All(Outfits.All, static look => look.Dress(new PersonView()));
        Assert.All(Enumerable.Range(0, Game.StageCount), static stage => Assert.Equal(Assert.Single(Skin.ByStage[stage]).Index, SkinManager.ApplyIndex(stage)));
    }

    [Fact]
    public void A_new_player_owns_what_he_wears()
    {
        Begin();
        Assert.Equal([Skins.SelectedSkinIndex + 1], Game.SkinUnlockId);
    }

    /// <summary>
    /// In mode 2 each of the two owned skins adds 1 and wearing adds nothing more. In modes 1 and 0
    /// owning adds nothing, and index 8, which is skin 9, adds 3 when worn.
    /// </summary>
    [Theory]
    [InlineData("AB_SKIN_UI=2", 2, 2)]
    [InlineData("AB_SKIN_UI=1", 0, 3)]
    [InlineData("AB_SKIN_UI=0", 0, 3)]
    public void Either_all_owned_skins_count_or_the_worn_one(string mode, int owned, int worn)
    {
        Open(mode);
        int plain = Cook.MaxCount;

        Skins.Unlock(6, isNeedSave: true);
        Skins.Unlock(9, isNeedSave: true);
        Assert.Equal(plain + owned, Cook.MaxCount);
        Skins.ChangeSkin(8);
        Assert.Equal(plain + worn, Cook.MaxCount);

        // Losing the skin he wears puts the cook back into index 0, and the bonus goes with it.
        Skins.Lock(6);
        Skins.Lock(9);
        Assert.Equal((plain, 0), (Cook.MaxCount, Skins.SelectedSkinIndex));
    }

    [Fact]
    public void The_kings_skin_adds_speed_and_price_and_the_space_suit_a_worker()
    {
        Open();
        StageItem burger = Game.CurStage.CustomerCoffeeOrder[0];
        (float speed, long price) = (Cook.MoveSpeed, Order.UnitPrice(burger));

        Game.ApplySkin(15);
        Game.ApplySkin(18);

        Assert.Equal(speed + 0.1f, Cook.MoveSpeed, 0.001f);
        Assert.Equal(price + 1, Order.UnitPrice(burger));
        Assert.Single(Game.CurStage.WorkersAtWork);
    }

    /// <summary>
    /// The camera angle picks the scene, so it is set before the area is created. Index 0 gives way
    /// to index 1, the skin of this restaurant, while index 11 stays on; skin 2 is unlocked either
    /// way. After 2.8 seconds the animator must still be in the change of clothes.
    /// </summary>
    [Theory]
    [InlineData(45, 0, 1)]
    [InlineData(135, 0, 1)]
    [InlineData(135, 11, 11)]
    public void A_new_restaurant_dresses_the_cook_in_both_opening_scenes_unless_he_wears_something_bought(int angle, int before, int after)
    {
        EnterStage(1);
        Skins.ChangeSkin(before);
        Game.CurStageData!.camera_angle = angle;

        Game.ZoneDoorCreateAreas[0][0].CreateForCheat();
        GameLoop.RunSeconds(2.8f);

        Assert.Equal(after, Skins.SelectedSkinIndex);
        Assert.Equal(CafeOpening.CHANGE_CLOTH, Cook.ThisAnimator!.StateName);
        Assert.True(Skins.HasSkin(2) && Skins.IsUnlockedForAlarm);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_decoration_pack_shows_doubles_the_price_and_brings_a_worker_in_its_own_restaurant_only(int stage)
    {
        EnterStage(stage);
        long plain = Order.UnitPrice(Game.CurStage.CustomerCoffeeOrder[0]);
        // The pack of the other restaurant comes first (1 - 0 = 1, 1 - 1 = 0) and must change
        // nothing here.
        Singletons.decorationManager.GrantPack(1 - stage);
        Assert.Equal((false, plain, 0), Seen());

        Singletons.decorationManager.GrantPack(stage);
        Assert.Equal((true, 2 * plain, 1), Seen());

        static (bool, long, int) Seen() =>
            (Game.CurStage.stageDecoObject!.Active, Order.UnitPrice(Game.CurStage.CustomerCoffeeOrder[0]), Game.CurStage.WorkersAtWork.Count);
    }

    [Fact]
    public void A_donut_gets_another_model_when_it_appears_and_keeps_it_in_flight()
    {
        // The object starts inactive, so that the donut has its models before it first appears.
        var thing = new SceneObject("Donut", active: false);
        Donut donut = thing.Add<Donut>(item => item._donuts = [new("Pink", thing), new("Brown", thing), new("Mint", thing)]);
        HashSet<SceneObject> seen = [];
        // Thirty appearances make it very unlikely that an even choice among three models misses
        // one.
        for (int time = 0; time < 30; time++)
        {
            thing.Active = true;
            SceneObject shown = Assert.Single(donut._donuts, static model => model.Active);
            GameLoop.RunFrame();
            donut.Parabola(Vector3.One);
            Assert.True(shown.Active);
            seen.Add(shown);
            thing.Active = false;
        }

        Assert.Equal(3, seen.Count);
    }

    /// <summary>
    /// With neither axis set the image moves along both, so rows one and three both go from 70 to
    /// (80, 10). From 85 the horizontal drag is held to end on the bound, 100, and not at 95, while
    /// y stays 0.
    /// </summary>
    [Theory]
    [InlineData(70, true, true, 80, 10)]
    [InlineData(85, true, false, 100, 0)]
    [InlineData(70, false, false, 80, 10)]
    public void A_dragged_image_keeps_to_its_axis_and_its_bound(float from, bool horizontal, bool vertical, float x, float y)
    {
        UiRect image = Brisolo.Kit.AddScreen("Screen").AddBox("Image").Pin(Anchor.Center, from);
        image.Object.Add<DragImage>(drag => (drag.horizontal, drag.vertical, drag.bound) = (horizontal, vertical, (Vector2.Zero, new Vector2(100))))
            .Drag(new Vector2(10));

        Assert.Equal(new Vector2(x, y), image.AnchoredPosition);
    }
}
