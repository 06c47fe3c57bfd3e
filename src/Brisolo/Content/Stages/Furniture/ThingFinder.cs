namespace Brisolo.Content;

/// <summary>Finds what can be built in a restaurant, and its parts, by the names under which designers talk of them.</summary>
sealed class ThingFinder(SceneObject stage)
{
    /// <summary>The pad or the slot of a thing. It stays on when the thing is built.</summary>
    public SceneObject PlaceOf(string name) => Station(name + "Pad") ?? Station(name + "Slot") ?? throw Unknown(name);

    /// <summary>The thing itself. Land is in the scenery, and what nobody builds stands there by itself.</summary>
    public SceneObject Find(string name) => stage.Find($"Scenery/{name}Open") ?? Station(name) ?? PlaceOf(name).Find(name) ?? throw Unknown(name);

    public SceneObject PartOf(string name, string part) => Find(name).Find(name + part) ?? throw Unknown(name + part);

    /// <summary>The pad that makes it better.</summary>
    public SceneObject UpgradePadOf(string name) => PlaceOf(name).Find(name + "Upgrade") ?? throw Unknown(name + "Upgrade");

    /// <summary>What one sees of it in a grade, and only then.</summary>
    public SceneObject ModelOf(string name, int grade)
    {
        SceneObject thing = Find(name);
        return thing.Get<Table>() is { } table ? table.gradeObjects[grade].tableObjects : thing.Find($"Look/Grade{grade}") ?? throw Unknown($"{name}+{grade}");
    }

    SceneObject? Station(string name) => stage.Find("Stations/" + name);

    static ArgumentException Unknown(string name) => new($"There is no {name} in the restaurant.");
}
