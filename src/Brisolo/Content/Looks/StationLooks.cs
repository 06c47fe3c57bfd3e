namespace Brisolo.Content;

/// <summary>What stands at a station, put together and ready for use: an object below it for each grade, from 0 on.</summary>
static class StationLooks
{
    const int Grades = 3;

    public static SceneObject[] PackageTable(SceneObject station) => ForEachGrade(station, static (look, grade) => Show(look, $"PackageTable{grade + 1}"));

    public static SceneObject[] DriveWindow(SceneObject station) => ForEachGrade(station, static (look, grade) => Show(look, $"DriveWindow{grade + 1}"));

    static SceneObject[] ForEachGrade(SceneObject station, Action<SceneObject, int> dress)
    {
        var looks = new SceneObject[Grades];
        for (int grade = 0; grade < Grades; grade++)
            dress(looks[grade] = new SceneObject($"Grade{grade}", station), grade);
        return looks;
    }

    static void Show(SceneObject thing, string model) => thing.Add<ModelView>(view => view.Mesh = Models.Get(model));
}
