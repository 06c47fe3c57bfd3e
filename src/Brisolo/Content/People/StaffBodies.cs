using Game.Staff;

namespace Brisolo.Content;

/// <summary>Puts a restaurant's named staff into it, switched off until they are unlocked. A greeting or a new level shows over their heads.</summary>
static class StaffBodies
{
    const float LevelSize = 24;
    const float GreetingSize = 22;

    static readonly Vector3 OverHat = new(0, 2.15f, 0);

    internal static void Define() => PoolTemplate.Define(SinglePoolType.Staff, static parent => Build(parent!, "Staff", default).Object);

    /// <summary>They belong to the restaurant and go with it, so they are not taken from the pool.</summary>
    internal static void AddAll(StageLayout layout, Stage stage, int stageId)
    {
        var crew = new SceneObject("Staff", stage.Object);
        int count = StaffSkinStorage.GetStageStaffSkinDataList(stageId)?.Count ?? 0;

        // The first place lies right before the office, where the cook stands.
        for (int number = 1; number <= count; number++)
            stage.Staffs.Add(Build(crew, $"Staff{number}", WorkerBodies.StartOf(layout, number)));
    }

    static Staff Build(SceneObject parent, string name, Vector3 place)
    {
        Staff staff = WorkerBodies.Build<Staff>(parent, name, place);
        SceneObject signs = staff.Object.AddWorldCanvas("Signs", OverHat);
        staff.StartPos = place;
        staff.LevelText = signs.AddLabel("Level", "", LevelSize).Rimmed(Color.White, 4);
        staff.HelloBalloon = signs.AddBalloon(290, 56).Object;
        staff.Greeting = staff.HelloBalloon.AddText("Greeting", "", GreetingSize);
        staff.Greeting.Shrinks = true;
        return staff;
    }
}
