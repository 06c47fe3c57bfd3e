/*
 * Lays out the gifts that can appear at one spot, each as a hidden child of an active root, and
 * enters them in the stage's lists for the zone. BeginLists must have run first, since Build reads
 * and replaces the zone's entry in those lists. Speed, capacity and cash gifts go through
 * AddBoost, which adds a choice of models to what Add makes; the jewel gift has a single model and
 * calls Add directly.
 */
namespace Brisolo.Content;

/// <summary>
/// A place where a gift may lie, one at a time. A "Gift" takes every kind and has a money pile, which is saved by its
/// place in a list; a "BoostGift" takes no money, saves nothing, and may be added to a plan anywhere.
/// </summary>
sealed class GiftBuilder(bool hasMoney) : StationBuilder
{
    const float Reach = 0.9f;           // metres across, for the middle of the cook
    const float ThingScale = 1.25f;
    internal const float TagScale = 0.75f;      // of a pad's: what must be built matters more
    const float RingSize = 28;

    public override StationPlaces PlacesOf(StationPlan plan) => new(1, 1);

    public override void Build(Site site)
    {
        SceneObject place = site.AddRoot(site.Name);
        place.Active = true;
        (Stage stage, int zone) = (site.Stage, (int)site.Zone);
        // The zone serves as an index from here on, so the lists need more entries than its
        // number.
        Append(ref stage.playerSpeedADBoostAreas[zone], AddBoost<MoveSpeedBoostArea>(place, "Speed", BoostProps.LentRides));
        Append(ref stage.playerCapacityADBoostAreas[zone], AddBoost<BoostArea>(place, "Capacity", [GiftThings.Backpack]));

        BrightDataArea invitation = Add<BrightDataArea>(place, "Sharing", "IconJewel");
        Models.AddTo(invitation.ADObjectTransform, "Jewel");
        invitation.boostInfoText.Text = $"{DataSharing.BRIGHT_DATA_JEWEL_COUNT}";
        stage.brightDatatAreas[zone] = new([.. stage.brightDatatAreas[zone].brightDataArea, invitation]);
        if (!hasMoney)
            return;

        MoneyBoostArea money = AddBoost<MoneyBoostArea>(place, "Cash", GiftThings.Money);
        // Needs the looks that AddBoost has just made. Each look's own name tells its changer
        // which model it is.
        foreach (SceneObject look in money.looks.BoostObject)
            look.Add<MoneyChangerForModel>(notes => notes.Model = look.Name);
        // The last index into the money models, not their count: three models give 2.
        money.ItemKindRange = GiftThings.Money.Length - 1;
        money.moneyArea = PileBuilder.Build(place, site.Name + "Money", default, raw: 2, col: 3);
        stage.moneyADBoostAreas[zone] = new([.. stage.moneyADBoostAreas[zone].boostArea, money]);
    }

    /// <summary>
    /// Repeat puts one and the same object in all zones' places. That works because gifts are added
    /// by replacing a zone's entry with a new object; adding to the existing one in place would
    /// show the gift in the other zones too.
    /// </summary>
    internal static void BeginLists(Stage stage, int zones)
    {
        stage.moneyADBoostAreas = [.. Enumerable.Repeat(new MoneyBoostAreas(), zones)];
        stage.playerSpeedADBoostAreas = [.. Enumerable.Repeat(new BoostAreas(), zones)];
        stage.playerCapacityADBoostAreas = [.. Enumerable.Repeat(new BoostAreas(), zones)];
        stage.brightDatatAreas = [.. Enumerable.Repeat(new BrightDataAreas(), zones)];
    }

    static void Append(ref BoostAreas inZone, BoostArea gift) => inZone = new([.. inZone.boostArea, gift]);

    static T AddBoost<T>(SceneObject place, string kind, string[] models)
        where T : BoostArea, new()
    {
        T gift = Add<T>(place, kind, "IconAd");
        gift.looks = BoostProps.AddChoice(gift.ADObjectTransform, models);
        return gift;
    }

    /// <summary>
    /// The gift starts inactive. Its parts hang from "Body", and only "Thing" below that is
    /// enlarged by ThingScale, so ring and tag keep their own sizes.
    /// </summary>
    static T Add<T>(SceneObject place, string kind, string icon)
        where T : FloorGift, new() => new SceneObject(place.Name + kind, place, active: false).Add<T>(gift =>
    {
        // Half the height as centre puts the box on the floor; it reaches 0.45 to each side of the
        // middle.
        gift.Object.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (new Vector3(0, 0.5f, 0), new Vector3(Reach, 1, Reach)));
        gift._particleBalloon = gift.Object.Add<ParticleBalloon>(sparkle => sparkle._type = ParticleType.ShineEffect);
        gift.thisTransform = new SceneObject("Body", gift.Object);
        Models.AddTo(gift.thisTransform, GiftThings.Ring);
        gift.ADObjectTransform = new SceneObject("Thing", gift.thisTransform) { LocalScale = new Vector3(ThingScale) };
        SceneObject sign = PadBuilder.AddSign(gift.thisTransform, "Tag", icon);
        sign.LocalScale *= TagScale;
        gift.boostInfoText = PadBuilder.AddNumber(sign);
        // The ring is added to the number's parent, so the number has to exist first.
        gift.timeRing = gift.boostInfoText.Object.Parent!.AddRing("Time", Inks.Blue, RingSize);
    });
}
