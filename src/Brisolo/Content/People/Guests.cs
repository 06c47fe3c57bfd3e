namespace Brisolo.Content;

/// <summary>Guests as the pools make them. Who they are is decided whenever one of them comes.</summary>
static class Guests
{
    const int AtHand = 12;

    internal static void Define()
    {
        PoolTemplate.Define(CustomerType.Customer, parent => Build<CustomerNormal>("Customer", parent), AtHand);
        PoolTemplate.Define(CustomerVIPType.VIPCustomer, parent => Build<CustomerVIP>("VIPCustomer", parent));
    }

    static SceneObject Build<TGuest>(string name, SceneObject? parent)
        where TGuest : Customer, new()
    {
        var body = new SceneObject(name, parent);
        NavAgent feet = body.Add<NavAgent>(feet => feet.AreaMask = Navigation.AreaBit("Walkable"));
        CustomerMovement movement = body.Add<CustomerMovement>();
        body.Add<TGuest>(guest =>
        {
            guest.navAgent = feet;
            guest.movement = movement;
            guest.ThisAnimator = People.Add(body, Wardrobe.Guest());
            guest.ItemParent = new SceneObject("Hands", body) { LocalPosition = People.HandsAhead };
            guest.Tray = new Tray(body);
        });
        return body;
    }
}
