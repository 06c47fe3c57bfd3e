/*
 * Serves a delivery customer who ordered by phone, then counts grants from the money gained.
 */
using Brisolo.Tests.Customers;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

public sealed partial class PlacementTests
{
    static Offer ServedRider()
    {
        Open();
        Game.Jewel = 0;
        PhoneOrderTests.Serve(PhoneOrderTests.Call(OrderCustomerType.DeliveryCustomer));
        (long before, long reward) = (Game.Money, Singletons.phoneOrderManager.Reward);
        // A grant is five rewards: at a reward of 100, a gain of 500 counts 1.
        return new(Pressing("OrderADButton"), () => (Game.Money - before) / (5 * reward));
    }
}
