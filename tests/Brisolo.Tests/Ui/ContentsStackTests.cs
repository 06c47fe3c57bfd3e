/*
 * Opens the restaurant with one switch set, pushes a content and checks that a single window
 * shows, of the type that goes with the switch: StaffInventory gives StaffRoomView under
 * AB_DRAW=2, StaffView under AB_DRAW=1.
 */
namespace Brisolo.Tests.Ui;

public sealed class ContentsStackTests
{
    [Theory]
    [InlineData("AB_DRAW=2", EContents.StaffInventory, "StaffRoomView")]
    [InlineData("AB_DRAW=1", EContents.StaffInventory, "StaffView")]
    [InlineData("AB_SKIN_UI=2", EContents.SkinShop, "SkinRoomView")]
    [InlineData("AB_SKIN_UI=0", EContents.SkinShop, "SkinView")]
    public void Of_two_screens_for_one_thing_the_switches_choose(string setting, EContents contents, string screen)
    {
        Restaurant.Open(setting);

        ContentsStack.Push(contents);

        Assert.Equal(screen, Assert.Single(Singletons.uiManager.Windows.Shown).GetType().Name);
    }
}
