using System.Diagnostics.CodeAnalysis;
using Vantrel.Statics;
using static Vantrel.Statics.EStaffGradeType;

namespace Game.Staff;

/// <summary>The front of the staff system in which staff is drawn, collected and put into slots.</summary>
public static class StaffManager
{
    public const string STAFF_NONE_COLOR_HEX_CODE = "#6E999C";

    /// <summary>By grade, from <see cref="Normal"/>.</summary>
    public static readonly IReadOnlyList<string> PAGE_COLOR_HEX_CODE = ["#CEBA64", "#48D557", "#F273F2", "#FFB324"];

    static readonly EStaffGradeType[][] TrialDraws = [[Normal, Epic, Legend], [Normal, Normal, Magic, Epic, Legend]];

    public static bool IsOn => gameManager.ABStaffRoom == Switches.StaffDraws;

    public static InventoryManager Inventory => Feature.Inventory;

    public static Formation Formation => Feature.Formation;

    public static DrawManager Draws => Feature.Draws;

    public static bool IsDrawing => Draws.Controller.IsDrawing;

    public static bool IsDrawDirecting => Draws.Direction.IsDirecting;

    /// <summary>There is a reason to open the staff screen.</summary>
    public static bool HasNews => Inventory.HasNews || CanFreeDraw() || IsSlotWanted;

    /// <summary>A slot is empty, and somebody could work in it.</summary>
    public static bool IsSlotWanted => Inventory.IsAnybodyWaiting && Formation.HasEmptySlot;

    static StaffCollection Feature => GameFeatures.Get<StaffCollection>();

    public static bool CanFreeDraw() => IsOn && Draws.ConditionalAd.CanFreeDraw();

    public static bool GetIsExistUnlockStaff() => Inventory.Owned.Count > 0;

    public static int GetTotalDrawCount() => Draws.Model.TotalDrawCount;

    /// <summary>What a stage's staff earns while the player is away; see <see cref="OfflineIncome.InMoney"/>.</summary>
    public static int GetTotalIncome(int stageId) => Formation.StaffOf(stageId).Sum(static staff => staff.Income);

    public static bool GetManagerStaffInst(int stageId, [NotNullWhen(true)] out StaffInst? manager) =>
        (manager = Formation.At(stageId, Formation.ManagerSlot)) != null;

    public static void StaffUpdate(bool init) => StaffArrivals.UpdateFormation(init);

    public static void ShowDraw(EDrawPlaceType placeType, bool isReDraw) => Draws.ShowDirection(placeType, isReDraw);

    public static void CloseDraw() => Draws.Direction.Close();

    public static void DrawJuniorPack(int count) => BoughtPacks.Grant(EDrawPackType.Junior, count);

    public static void DrawSeniorPack(int count) => BoughtPacks.Grant(EDrawPackType.Senior, count);

    public static void DrawNoPaidNoDirection(EDrawPackType pack) => Draws.Controller.DrawNoPaidNoDirection(pack);

    public static void Draw(EStaffGradeType grade) => Draws.Controller.GradeMultiDraw([grade]);

    /// <summary>Three or five of fixed grades, for developers who want to see the show.</summary>
    public static void MultiDraw(int drawCount)
    {
        if (Array.Find(TrialDraws, grades => grades.Length == drawCount) is { } found)
            Draws.Controller.GradeMultiDraw(found);
        else
            Log.Warning("Check draw Count");
    }

    public static bool GetTakeLevelUpReward(int stageId) => Preferences.GetBool(RewardKeyOf(stageId));

    public static void SetTakeLevelUpReward(int stageId) => Preferences.SetBool(RewardKeyOf(stageId), true);

    static string RewardKeyOf(int stageId) => $"StaffReward_{stageId}";
}
