namespace Brisolo.Content;

/// <summary>What stands at a station, put together and ready for use: an object below the station for each grade, from 0 on.</summary>
public static class StationLooks
{
    public static SceneObject Machine(SceneObject station, int grade, MovingLook[] looks)
    {
        SceneObject look = Below(station, grade);
        looks[grade].AddTo(look);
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

    static SceneObject Plain(SceneObject station, int grade, string model)
    {
        SceneObject look = Below(station, grade);
        Show(look, $"{model}{grade + 1}");
        return look;
    }

    static SceneObject Below(SceneObject station, int grade) => new($"Grade{grade}", station);

    static void Show(SceneObject thing, string model) => thing.Add<ModelView>(view => view.Mesh = Models.Get(model));
}
