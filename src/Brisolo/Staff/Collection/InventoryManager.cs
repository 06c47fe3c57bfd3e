using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The staff that the player has drawn: who they are, who is new, and who has been drawn often enough for a level.</summary>
public sealed class InventoryManager
{
    readonly List<StaffInst> owned = [];
    readonly List<int> newStaffIds = [];

    /// <summary>The best first.</summary>
    public IReadOnlyList<StaffInst> Owned => owned;

    /// <summary>Those who work nowhere yet, the best first.</summary>
    public IEnumerable<StaffInst> Waiting => owned.Where(static staff => !staff.IsEquipped);

    public bool IsAnybodyWaiting => owned.Exists(static staff => !staff.IsEquipped);

    /// <summary>Somebody is new, or can have a level that the player can pay.</summary>
    public bool HasNews =>
        newStaffIds.Count > 0 || owned.Exists(static staff => staff.IsUpgradable && StaffInfoView.PriceOfLevel(staff).IsWithinReach);

    public InventoryController Controller { get; } = new();

    public void OnLoad()
    {
        InventoryController.StaffLoad();
        foreach (StaffInst staff in StaffData.Insts.Values.Where(static staff => staff.IsUnlock))
        {
            AddUnlockStaff(staff);
            if (Preferences.Has(NewKeyOf(staff.ID)))
                newStaffIds.Add(staff.ID);
        }
    }

    /// <summary>One more copy of somebody: the first unlocks him, and each is a point of experience.</summary>
    public void UnlockStaff(StaffInst staff)
    {
        if (staff is { IsUnlock: false, Exp: 0 })
        {
            Preferences.SetBool(NewKeyOf(staff.ID), true);
            newStaffIds.Add(staff.ID);
        }

        (staff.IsUnlock, staff.Exp) = (true, staff.Exp + 1);
        AddUnlockStaff(staff);
        Controller.StaffSave();
    }

    /// <summary>Whoever calls it has taken the price.</summary>
    public void LevelUp(StaffInst staff)
    {
        if (!staff.IsUpgradable)
            return;
        staff.CountIncome();
        staff.Level++;
        Controller.StaffSave();
    }

    /// <summary>Who has come since the player last looked. From now on nobody is new.</summary>
    public int[] TakeNewStaffIds()
    {
        int[] ids = [.. newStaffIds];
        newStaffIds.Clear();
        Array.ForEach(ids, static id => Preferences.Delete(NewKeyOf(id)));
        return ids;
    }

    static string NewKeyOf(int id) => $"New_Staff_{id}";

    void AddUnlockStaff(StaffInst staff)
    {
        if (owned.Contains(staff))
            return;
        owned.Add(staff);
        SortStaff();
    }

    void SortStaff() => owned.Sort(static (one, other) => (other.Grade, one.ID).CompareTo((one.Grade, other.ID)));
}
