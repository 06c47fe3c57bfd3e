/*
 * Numbers the kinds of purchase by position from None at 0, so a member put in the middle shifts
 * those below it.
 */
namespace Brisolo;

/// <summary>What a price button buys, for the analytics.</summary>
public enum EWhereToUse
{
    None,
    PlayerMoveSpeed,
    PlayerCapacity,
    PlayerPriceUp,
    PlayerMoveSpeedTotal,
    PlayerCapacityTotal,
    PlayerPriceUpTotal,
    WorkerMoveSpeed,
    WorkerCapacity,
    WorkerEmploy,
    Counter,
    PackageTable,
    DirveCounter,
    Machine1,
    Machine2,
    Machine3,
    Table,
    PhoneOrder,
    Skin,
    StaffUpgrade,
    StaffHire,
}
