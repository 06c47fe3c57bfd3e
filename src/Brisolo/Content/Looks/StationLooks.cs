namespace Brisolo.Content;

/// <summary>What stands at a station, put together and ready for use: an object below the station for each grade, from 0 on.</summary>
public static class StationLooks
{
    /// <summary>From the middle of a table to the middle of a seat.</summary>
    public const float SeatDistance = 0.95f;

    const int Seats = 4;

    public static SceneObject Machine(SceneObject station, int grade)
    {
        SceneObject look = Below(station, grade);
        GrillLook.Grades[grade].AddTo(look);
        return look;
    }

    public static SceneObject Counter(SceneObject station, int grade)
    {
        SceneObject look = Below(station, grade);
        Show(look, $"Counter{grade + 1}");
        Show(new SceneObject("CashRegister", look) { LocalPosition = new Vector3(1.15f, 0.95f, 0) }, "CashRegister");
        return look;
    }

    public static SceneObject PackageTable(SceneObject station, int grade) => Plain(station, grade, "PackageTable");

    public static SceneObject DriveWindow(SceneObject station, int grade) => Plain(station, grade, "DriveWindow");

    /// <summary>A table with its chairs, "Chair1" to "Chair4", each facing the table.</summary>
    public static SceneObject Table(SceneObject station, int grade)
    {
        SceneObject look = Below(station, grade);
        Show(new SceneObject("Table", look), $"Table{grade + 1}");
        for (int seat = 0; seat < Seats; seat++)
        {
            Quaternion around = Turns.FromAngles(0, 360f * seat / Seats, 0);
            var chair = new SceneObject($"Chair{seat + 1}", look)
            {
                LocalPosition = Vector3.Transform(new Vector3(0, 0, -SeatDistance), around),
                LocalRotation = around,
            };
            Show(chair, $"Chair{grade + 1}");
        }

        return look;
    }

    static SceneObject Plain(SceneObject station, int grade, string model)
    {
        SceneObject look = Below(station, grade);
        Show(look, $"{model}{grade + 1}");
        return look;
    }

    static SceneObject Below(SceneObject station, int grade) => new($"Grade{grade}", station);

    static void Show(SceneObject thing, string model) => thing.Add<ModelView>(view => view.Mesh = Models.Get(model));
}
