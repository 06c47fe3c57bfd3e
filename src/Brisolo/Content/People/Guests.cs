/*
 * Puts together the bodies of guests and registers walk-ins and VIPs with the pool templates.
 * Build makes what they share: feet, movement, the figure, hands and the balloons for their moods.
 * BuildWalkIn adds the two kinds of trouble to that, and Vip adds one more effect to a walk-in.
 */
namespace Brisolo.Content;

/// <summary>Guests as the pools make them. Who they are is decided whenever one of them comes.</summary>
static class Guests
{
    const int AtHand = 12;

    /// <summary>Where balloons pop up over somebody who sits.</summary>
    internal static readonly Vector3 OverHead = new(0, 1.95f, 0);
    static readonly Vector3 AtEar = new(0.3f, 1.4f, 0);

    internal static void Define()
    {
        PoolTemplate.Define(CustomerType.Customer, parent => BuildWalkIn<CustomerNormal>("Customer", parent), AtHand);
        PoolTemplate.Define(CustomerVIPType.VIPCustomer, Vip);
        VisitorBodies.Define();
        KioskBalloon.Define();
    }

    internal static SceneObject Build<TGuest>(string name, SceneObject? parent, PersonLook look)
        where TGuest : Customer, new()
    {
        var body = new SceneObject(name, parent);
        NavAgent feet = People.AddFeet(body, StageBuilder.GuestAreas);
        // The agent is looked at whenever this is asked, not now. Somebody is in the way only
        // while his agent is both enabled and stopped; without an agent he is not.
        body.Add<Bystander>(guest => guest.IsInTheWay = () => feet is { Enabled: true, IsStopped: true });
        CustomerMovement movement = body.Add<CustomerMovement>();
        body.Add<TGuest>(guest =>
        {
            guest.navAgent = feet;
            guest.movement = movement;
            guest.ThisAnimator = People.Add(body, look);
            guest.Hands = new Hands(guest);
            guest.thanks = AddMood(body, "SmileEffect", OverHead);
            // One balloon for each word in Effects.Talk, all at the same place over the head.
            guest.eatBalloon = [.. Effects.Talk.Select(word => AddMood(body, word, OverHead))];
            guest.angryBalloon = AddMood(body, "AngryEffect", OverHead);
            guest.eatBoostParticle = AddMood(body, "EatFireEffect", default);
        });
        return body;
    }

    /// <summary>
    /// The effect's name serves twice, as the name of the new child and as the key for Effects, so
    /// it must be one that Effects knows. The place is relative to the body.
    /// </summary>
    internal static ParticleSystem AddMood(SceneObject body, string effect, Vector3 place) =>
        Effects.AddTo(new SceneObject(effect, body) { LocalPosition = place }, effect)!;

    /// <summary>Only those who come by themselves make trouble.</summary>
    static SceneObject BuildWalkIn<TGuest>(string name, SceneObject? parent)
        where TGuest : Customer, new()
    {
        SceneObject body = Build<TGuest>(name, parent, Wardrobe.Guest());
        body.Add<CallTrouble>().Chatter = AddMood(body, "ChatterEffect", AtEar);
        body.Add<SleepTrouble>().sleepBalloon = AddMood(body, "SleepEffect", AtEar);
        return body;
    }

    static SceneObject Vip(SceneObject? parent)
    {
        // Built as a walk-in, so a VIP can call and fall asleep like the others.
        SceneObject body = BuildWalkIn<CustomerVIP>("VIPCustomer", parent);
        // No field of the guest keeps this effect, unlike the balloons, so it has to start by
        // itself when it is enabled.
        AddMood(body, "VipEffect", Vector3.UnitY).PlaysOnEnable = true;
        return body;
    }
}
