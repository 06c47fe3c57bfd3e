using Brisolo.Save;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Who works where. Each restaurant has four slots, which are opened one after the other; the last is the manager's.</summary>
public sealed class Formation(InventoryManager inventory)
{
    public const int SlotCount = 4;
    public const int ManagerSlot = SlotCount - 1;

    const int FreeSlots = 1;

    SaveFile<Slots>? file;

    /// <summary>In the money of the current restaurant.</summary>
    public static Price PriceOf(int slot)
    {
        (ECurrencyType currency, int value) = StaffSlotData.Data.GetValueOrDefault(slot + 1);
        return new Price(currency, currency == ECurrencyType.Money ? Amount.Fit((long)value * gameManager.MoneyUnit) : value);
    }

    public int OpenSlots(int stageId) => FreeSlots + (file?.Value.bought.ElementAtOrDefault(stageId) ?? 0);

    public IEnumerable<StaffInst> StaffOf(int stageId) => inventory.Owned.Where(staff => staff.EquipStageId == stageId);

    public StaffInst? At(int stageId, int slot) => StaffOf(stageId).FirstOrDefault(staff => staff.EquipSlotIndex == slot);

    /// <summary>Whether <see cref="FirstEmptySlot"/> finds one. A plain loop, since it is asked with every note that the player picks up.</summary>
    public bool HasEmptySlot
    {
        get
        {
            int empty = OpenSlots(gameManager.StageId);
            for (int i = 0; i < inventory.Owned.Count; i++)
                empty -= inventory.Owned[i].EquipStageId == gameManager.StageId ? 1 : 0;
            return empty > 0;
        }
    }

    /// <summary>The first open slot of the current restaurant in which nobody works.</summary>
    public int? FirstEmptySlot() =>
        Enumerable.Range(0, OpenSlots(gameManager.StageId)).Cast<int?>().FirstOrDefault(slot => At(gameManager.StageId, slot!.Value) == null);

    public void OnLoad()
    {
        file = new SaveFile<Slots>("zy_q_ic_qd_n_StaffSlot", nameBefore: "StaffFormation");

        // A damaged file may name a slot that is closed, or one slot twice.
        foreach (StaffInst staff in StaffData.Insts.Values.Where(staff => !HasOwnSlot(staff)))
            (staff.EquipStageId, staff.EquipSlotIndex) = (StaffInst.Nowhere, StaffInst.Nowhere);
    }

    /// <summary>Opens the current restaurant's next slot. Whoever calls it has taken the price.</summary>
    public void OpenNextSlot()
    {
        if (file == null || OpenSlots(gameManager.StageId) == SlotCount)
            return;
        List<int> bought = file.Value.bought;
        while (bought.Count <= gameManager.StageId)
            bought.Add(0);
        bought[gameManager.StageId]++;
        file.Save();
    }

    /// <summary>Puts somebody into an open slot of the current restaurant. Whoever was there takes his old place, if he had one.</summary>
    public void Equip(StaffInst staff, int slot)
    {
        if (!staff.IsUnlock || slot >= OpenSlots(gameManager.StageId))
            return;
        (StaffInst? before, int oldStageId, int oldSlot) = (At(gameManager.StageId, slot), staff.EquipStageId, staff.EquipSlotIndex);
        Move(staff, gameManager.StageId, slot);
        if (before != null)
            Move(before, oldStageId, oldSlot);
    }

    public void UnEquip(StaffInst staff) => Move(staff, StaffInst.Nowhere, StaffInst.Nowhere);

    bool HasOwnSlot(StaffInst staff) => staff is { IsEquipped: true, EquipSlotIndex: >= 0 } && staff.EquipStageId <= gameManager.GetMaxStageLevel
        && staff.EquipSlotIndex < OpenSlots(staff.EquipStageId) && At(staff.EquipStageId, staff.EquipSlotIndex) == staff;

    void Move(StaffInst staff, int stageId, int slot)
    {
        staff.CountIncome();
        (staff.EquipStageId, staff.EquipSlotIndex) = (stageId, slot);
        inventory.Controller.StaffSave();
    }

    sealed class Slots
    {
        /// <summary>By stage id.</summary>
        [Within(0, SlotCount - FreeSlots)]
        public List<int> bought = [];
    }
}
