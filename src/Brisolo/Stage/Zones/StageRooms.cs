/*
 * Gathers the rooms of the current restaurant that are not split by zone. EnterStage refills the
 * lists from the stage, while the single areas are looked up there at each access. MoneyAreas
 * joins the piles of both kinds, and ZoneLists puts them into its first zone, so the lists here
 * must be filled before that happens.
 */
using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What the current restaurant has once for both zones.</summary>
public sealed class StageRooms : IFeature, ITellsState
{
    public List<PlayerUpgradeAreaOpenArea> PlayerUpgradeAreaOpenArea { get; } = [];

    public List<RestRoomArea> RestRoomArea { get; } = [];

    public List<SelfDrinkArea> SelfDrinkArea { get; } = [];

    public List<DistrictArea> DistrictArea { get; } = [];

    /// <summary>
    /// Needs no refill on entering, since it follows the current stage. Where a restaurant has no
    /// parking, the null passes on through Parking to its entry in MoneyAreas, which RefillExisting
    /// drops later.
    /// </summary>
    public ParkingArea? ParkingArea => Stage.parkingArea.OrNull();

    public KioskArea? KioskArea => Stage.kioskArea.OrNull();

    public TakeOutTableArea? TakeOutTableArea => Stage.takeOutTableArea.OrNull();

    public SkinRoomArea? SkinRoomArea => Stage.skinRoomArea.OrNull();

    public List<RestRoom> RestRoom { get; } = [];

    public List<SelfDrink> SelfDrink { get; } = [];

    public Parking? Parking => ParkingArea?.parking;

    public Kiosk? Kiosk => KioskArea?.kiosk;

    public TakeOutTable? TakeOutTable => TakeOutTableArea?.takeOutTable;

    /// <summary>The money piles that belong to no zone.</summary>
    public IEnumerable<MoneyArea?> MoneyAreas =>
    [
        .. Stage.moneyADBoostAreas.SelectMany(zone => zone.boostArea).Select(gift => gift.moneyArea),
        .. RestRoom.Select(room => room.moneyArea),
        .. SelfDrink.Select(bar => bar.moneyArea),
        Parking?.moneyArea,
        Kiosk?.moneyArea,
        TakeOutTable?.moneyArea,
    ];

    bool IFeature.IsVital => true;

    static Stage Stage => gameManager.CurStage;

    /// <summary>
    /// Each list is refilled even when the new restaurant has nothing for it, or it would keep
    /// objects of the one before.
    /// </summary>
    void IFeature.EnterStage()
    {
        PlayerUpgradeAreaOpenArea.RefillExisting(Stage.playerUpgradeAreaOpenAreas);
        RestRoomArea.RefillExisting(Stage.restRoomArea);
        SelfDrinkArea.RefillExisting(Stage.selfDrinkArea);
        // Must come after the refill of RestRoomArea, from which it reads; SelfDrink depends on
        // SelfDrinkArea in the same way.
        RestRoom.RefillExisting(RestRoomArea.Select(static pad => pad.restroom));
        SelfDrink.RefillExisting(SelfDrinkArea.Select(static pad => pad.selfDrink));
        // Without a district controller the list becomes empty.
        DistrictArea.RefillExisting(Stage.DistrictController?.TotalDistrictAreas ?? []);
    }

    /// <summary>How often each tap, toilet and parking space was used since the cook last saw to it.</summary>
    void ITellsState.TellState(JsonObject state) => state["uses"] = new JsonObject(
        Stage.Object.GetAllInChildren<ServicePoint>().Select(static point => KeyValuePair.Create<string, JsonNode?>(point.Object.Name, point.useCount)));
}
