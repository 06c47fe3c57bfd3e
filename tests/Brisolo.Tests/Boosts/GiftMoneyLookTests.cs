/*
 * Enters a stage, detaches the first money gift's heap so that its parent's state no longer
 * decides whether it shows, and compares its mesh with the asset named for that stage.
 */
namespace Brisolo.Tests.Boosts;

public sealed class GiftMoneyLookTests
{
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "_1")]
    [InlineData(1000, "_1000")]
    public void A_money_gift_shows_the_notes_that_it_pays(int stageId, string suffix)
    {
        Restaurant.EnterStage(stageId);
        MoneyBoostArea gift = Singletons.gameManager.CurStage.moneyADBoostAreas[0].boostArea[0];
        SceneObject heap = gift.looks.BoostObject[0];
        heap.SetParent(null);
        heap.Active = true;

        Assert.Same(Assets.Get<Mesh>($"Model/MoneyHeap{suffix}"), heap.Get<ModelView>()!.Mesh);
    }
}
