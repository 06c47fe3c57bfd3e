using Game.Staff;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

public sealed partial class PlacementTests
{
    static Offer DrawForVideo()
    {
        Open("AB_DRAW=1");
        StaffManager.Draws.ConditionalAd.Model.Play();
        Calendar.Skip(TimeSpan.FromHours(1));
        Singletons.uiManager.Windows.Open<DrawStoreView>();
        GameLoop.RunSeconds(1);
        return new(Pressing("AdDrawButton"), static () => StaffManager.GetTotalDrawCount());
    }
}
