using Game.Staff;
using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>Puts a restaurant's named staff into it, switched off until they are unlocked. A greeting or a new level shows over their heads.</summary>
static class StaffBodies
{
    const float LevelSize = 24;
    const float GreetingSize = 22;

    static readonly Vector3 OverHat = new(0, 2.15f, 0);

    internal static void AddAll(StageLayout layout, Stage stage, int stageId)
    {
        var crew = new SceneObject("Staff", stage.Object);
        int count = StaffSkinStorage.GetStageStaffSkinDataList(stageId)?.Count ?? 0;
        for (int index = 0; index < count; index++)
        {
            // The first place lies right before the office, where the cook stands.
            Staff staff = WorkerBodies.Build<Staff>(crew, $"Staff{index + 1}", WorkerBodies.StartOf(layout, index + 1));
            SceneObject signs = staff.Object.AddWorldCanvas("Signs", OverHat);
            staff.StartPos = staff.Object.LocalPosition;
            staff.LevelText = signs.AddLabel("Level", "", LevelSize).Rimmed(Color.White, 4);
            staff.HelloBalloon = signs.AddBalloon(290, 56).Object;
            staff.HelloBalloon.AddText("Greeting", (index == count - 1 ? LocaleKey.STAFF_MANAGER_GREETING : LocaleKey.STAFF_GREETING).Locale(), GreetingSize).Shrinks = true;
            stage.Staffs.Add(staff);
        }
    }
}
