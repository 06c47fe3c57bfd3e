/*
 * Gives access to rooms and stations of the current restaurant in two ways. Four lists are filled
 * by BindRooms and stay as they are until it runs again, so it must follow each change of
 * CurStage. The single stations are read from CurStage at each access and need no binding.
 */
namespace Brisolo;

/// <summary>What the current restaurant has once for both zones.</summary>
public sealed partial class GameManager
{
    public List<PlayerUpgradeAreaOpenArea> PlayerUpgradeAreaOpenArea { get; } = [];

    public List<RestRoomArea> RestRoomArea { get; } = [];

    public List<SelfDrinkArea> SelfDrinkArea { get; } = [];

    public List<DistrictArea> DistrictArea { get; } = [];

    /// <summary>
    /// Null where the restaurant has none; Parking below passes that null on.
    /// </summary>
    public ParkingArea? ParkingArea => CurStage.parkingArea.OrNull();

    public KioskArea? KioskArea => CurStage.kioskArea.OrNull();

    public TakeOutTableArea? TakeOutTableArea => CurStage.takeOutTableArea.OrNull();

    public SkinRoomArea? SkinRoomArea => CurStage.skinRoomArea.OrNull();

    /// <summary>
    /// Evaluated anew at each enumeration, so it follows RestRoomArea, which must not change
    /// meanwhile.
    /// </summary>
    public IEnumerable<RestRoom> RestRoom => RestRoomArea.Select(pad => pad.restroom);

    public IEnumerable<SelfDrink> SelfDrink => SelfDrinkArea.Select(pad => pad.selfDrink);

    public Parking? Parking => ParkingArea?.parking;

    public Kiosk? Kiosk => KioskArea?.kiosk;

    public TakeOutTable? TakeOutTable => TakeOutTableArea?.takeOutTable;

    /// <summary>The player is in that restaurant, and its office for hiring people stands.</summary>
    public bool GetCreatedHROffice(int stageId) =>
        stageId == StageId && ZoneHRUpgradeAreaOpenAreas[0].FirstOrDefault()?.hrUpgradeArea.Object.Active == true;

    void BindRooms()
    {
        Refill(PlayerUpgradeAreaOpenArea, CurStage.playerUpgradeAreaOpenAreas);
        Refill(RestRoomArea, CurStage.restRoomArea);
        Refill(SelfDrinkArea, CurStage.selfDrinkArea);
        // Without a DistrictController the list gets nothing. ShowGoals starts from these plots,
        // so they must be bound before it runs.
        Refill(DistrictArea, CurStage.DistrictController?.TotalDistrictAreas ?? []);
    }

    /// <summary>
    /// Built in full at the call. A missing parking, kiosk or take-out table leaves a null entry,
    /// which callers must skip.
    /// </summary>
    IEnumerable<MoneyArea?> PilesOfWholeStage() =>
    [
        .. CurStage.moneyADBoostAreas.SelectMany(zone => zone.boostArea).Select(gift => gift.moneyArea),
        .. RestRoom.Select(room => room.moneyArea),
        .. SelfDrink.Select(bar => bar.moneyArea),
        Parking?.moneyArea,
        Kiosk?.moneyArea,
        TakeOutTable?.moneyArea,
    ];
}
