namespace Brisolo.Content;

/// <summary>
/// All models of one kind of station: a row for each grade, and in it a drawing for each look. A new station has one look;
/// every later grade has two basic ones and then the premium one. Each restaurant gets them in its own colours.
/// </summary>
sealed class LookBook(string name, params Action<Shape, Theme>[][] grades)
{
    const int PhotoSize = 180;              // canvas pixels
    const float FrontToCamera = 180;        // degrees

    readonly Dictionary<(Theme Theme, int Grade), Mesh[]> drawn = [];

    /// <summary>Makes them known by name, in the first restaurant's colours: "Table2", "Table2B" and "Table2C" are one grade.</summary>
    public void Define()
    {
        foreach ((int grade, Action<Shape, Theme>[] looks) in grades.Index())
        {
            foreach ((int look, Action<Shape, Theme> draw) in looks.Index())
                Models.Add($"{name}{grade + 1}{(look == 0 ? "" : (char)('A' + look))}", shape => draw(shape, FirstRestaurant.Layout.Theme));
        }
    }

    /// <summary>Stands an object for each grade below a station. That is all it takes for the player to be offered the looks.</summary>
    public SceneObject[] AddTo(SceneObject station, Theme theme) => AddTo(station, theme, static model =>
    {
        ModelView view = model.Add<ModelView>();
        return mesh => view.Mesh = mesh;
    });

    /// <summary>The same for models whose parts hang on bones.</summary>
    public SceneObject[] AddTo(SceneObject station, Theme theme, Rig rig, AnimationGraph graph) => AddTo(station, theme, model =>
    {
        PersonView view = model.Add<PersonView>();
        (view.Rig, view.Animator) = (rig, model.Add<Animator>(animator => animator.Graph = graph));
        return mesh => view.Body = mesh;
    });

    /// <summary>A picture of each look of a grade.</summary>
    public StageTypeThumbnails Photograph(int grade, Theme theme) =>
        new([.. MeshesOf(grade, theme).Select(static mesh => Picture.OfModel(() => mesh, PhotoSize, FrontToCamera).Cropped())]);

    public void Draw(Shape shape, Theme theme, int grade, int look) => grades[grade][look](shape, theme);

    /// <summary>A book with as many grades and looks as this one, whose drawings are told which of them they are.</summary>
    public LookBook Alike(string otherName, Action<Shape, Theme, int, int> draw) => new(
        otherName,
        [.. grades.Select((looks, grade) => looks.Select((_, look) => new Action<Shape, Theme>((shape, theme) => draw(shape, theme, grade, look))).ToArray())]);

    SceneObject[] AddTo(SceneObject station, Theme theme, Func<SceneObject, Action<Mesh>> addView) => [.. grades.Select((_, grade) =>
    {
        var model = new SceneObject($"Grade{grade}", station, active: grade == 0);
        GradeObjectSetting setting = model.Add<GradeObjectSetting>();
        setting.typeObjectMesh.Add(new GradeObjectMesh(addView(model), MeshesOf(grade, theme)));
        setting.Thumbnails = Photograph(grade, theme);
        setting.SetType(0);
        return model;
    })];

    // Stations of a kind share their meshes, and a mesh is only worked out when somebody sees it.
    Mesh[] MeshesOf(int grade, Theme theme) => drawn.TryGetValue((theme, grade), out Mesh[]? meshes)
        ? meshes
        : drawn[(theme, grade)] = [.. grades[grade].Select(draw => Models.Draw(shape => draw(shape, theme)))];
}
