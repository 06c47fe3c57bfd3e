/*
 * Connects the staff system to the hooks of a feature: Load reads the files, OpenStage grants
 * draws that are still due, Run drives the timer of the ad draws, and Save writes the staff file.
 * Formation and Draws work on the one Inventory made here.
 */
using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Game.Staff;

/// <summary>
/// Owns inventory, formation and draws, and ties them to the game. With another staff system they stay empty, and
/// their files are left alone.
/// </summary>
public sealed class StaffCollection : IFeature, ITellsState
{
    public StaffCollection() => (Formation, Draws) = (new Formation(Inventory), new DrawManager(Inventory));

    public InventoryManager Inventory { get; } = new();

    public Formation Formation { get; }

    public DrawManager Draws { get; }

    bool IFeature.IsVital => true;

    void IFeature.Load()
    {
        if (!StaffManager.IsOn)
            return;
        // Inventory comes first: Formation.OnLoad looks for each worker among Inventory.Owned, and
        // with that still empty it would take everybody out of his slot.
        Inventory.OnLoad();
        Formation.OnLoad();
        Draws.OnLoad();
    }

    void IFeature.EnterStage() => StaffManager.StaffUpdate(init: true);

    async Steps IFeature.Run()
    {
        if (StaffManager.IsOn)
            await Draws.ConditionalAd.FlowTimer();
    }

    void IFeature.OpenStage()
    {
        LevelDraws.CatchUp();
        BoughtPacks.DrawWhatIsOwed();
    }

    /// <summary>
    /// Leaves the file untouched unless StaffSave has marked a change since the last write.
    /// </summary>
    void IFeature.Save() => Inventory.Controller.Write();

    void ITellsState.TellState(JsonObject state)
    {
        if (!StaffManager.IsOn)
            return;
        state["draws"] = new JsonObject
        {
            ["total"] = Draws.Model.TotalDrawCount,
            ["counter"] = Draws.Model.CurrentDrawCount,
            ["usesLeft"] = Draws.ConditionalAd.Model.RemainingAdCount,
            ["owned"] = Inventory.Owned.Count,
            ["slots"] = Formation.OpenSlots(gameManager.StageId),
            ["placed"] = Formation.StaffOf(gameManager.StageId).Count(),
            ["show"] = Draws.Direction.Step?.ToString(),
        };
    }
}
