using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>
/// Puts up everything that can be built and used in a restaurant, each thing at the place that bears its name. What does
/// not stand there on the first day is switched off, until one of the restaurant's goals asks for it.
/// </summary>
sealed partial class Furnisher(StageLayout layout, SceneObject stage, int stageId)
{
    readonly SceneObject stations = new("Stations", stage);

    /// <summary>A part of the scenery, to show or hide with something that is built.</summary>
    public SceneObject Section(string name) => stage.Find("Scenery/" + name)!;

    /// <summary>Money that lies on the floor, or will.</summary>
    public MoneyArea Pile(string name) => PileBuilder.Build(stations, name, layout.Places[name].Position);

    bool StandsFromStart(string name) => layout.FirstDay.Contains(name);

    string KeyOf(string design) => StageObjectKeys.Of(stageId, design);

    SceneObject Stand(string name, string placeName) => new(name, stations, StandsFromStart(placeName))
    {
        LocalPosition = layout.Places[placeName].Position,
        LocalRotation = layout.Places[placeName].Rotation,
    };

    /// <summary>A pile that belongs to something, at its own place on the floor.</summary>
    MoneyArea PileOf(SceneObject owner)
    {
        MoneyArea pile = PileBuilder.Build(owner, owner.Name + "Money", default);
        pile.Object.Position = layout.Places[pile.Object.Name].Position;
        pile.Object.Rotation = Quaternion.Identity;
        return pile;
    }
}
