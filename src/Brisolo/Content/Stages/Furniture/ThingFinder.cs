namespace Brisolo.Content;

/// <summary>Finds a station's scene objects by its name in the plan.</summary>
sealed class ThingFinder(SceneObject stage)
{
    /// <summary>The station's pad or slot, which stays active once it is built.</summary>
    public SceneObject PlaceOf(string name) => Station(name + "Pad") ?? Station(name + "Slot") ?? throw Unknown(name);

    /// <summary>The station itself: a plot's scenery, a station without a pad, or the child of its pad.</summary>
    public SceneObject Find(string name) => stage.Find($"Scenery/{name}Open") ?? Station(name) ?? PlaceOf(name).Find(name) ?? throw Unknown(name);

    public SceneObject PartOf(string name, string part) => Find(name).Find(name + part) ?? throw Unknown(name + part);

    public SceneObject UpgradePadOf(string name) => PlaceOf(name).Find(name + "Upgrade") ?? throw Unknown(name + "Upgrade");

    /// <summary>The model that is shown at this grade only.</summary>
    public SceneObject ModelOf(string name, int grade)
    {
        SceneObject thing = Find(name);
        return thing.Get<Table>() is { } table ? table.gradeObjects[grade].tableObjects : thing.Find($"Look/Grade{grade}") ?? throw Unknown($"{name}+{grade}");
    }

    SceneObject? Station(string name) => stage.Find("Stations/" + name);

    static ArgumentException Unknown(string name) => new($"There is no {name} in the restaurant.");
}
