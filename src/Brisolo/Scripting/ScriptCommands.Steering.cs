using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Walking the player, always with the joystick: a script gets no farther than a player would.</summary>
public sealed partial class ScriptCommands
{
    const float PlaceTolerance = 0.3f;      // metres that a named place may lie beside the floor
    const float ThingReach = 3;             // metres from the middle of a thing to where one can stand

    static Joystick TheJoystick =>
        Singletons.Joystick.OrNull() ?? throw new ScriptError("There is nobody to steer yet.");

    static IEnumerator<JsonObject?> Stick(ScriptLine line)
    {
        var push = new Vector2(line.Number(1), line.Number(2));
        double end = Clock.UnscaledNow + line.Seconds(3, LongestWait);
        Joystick joystick = TheJoystick;
        joystick.Hold(push);
        while (Clock.UnscaledNow < end)
            yield return null;
        joystick.Hold(null);
    }

    static IEnumerator<JsonObject?> Walk(ScriptLine line)
    {
        Joystick joystick = TheJoystick;
        var guide = new WalkGuide(Singletons.gameManager.CurStage.Player, FindGoal(line));
        double end = Clock.UnscaledNow + LongestWait;
        try
        {
            while (!guide.HasArrived)
            {
                if (Clock.UnscaledNow >= end)
                    throw new ScriptError($"After {LongestWait} s the player is still on the way.");
                joystick.Hold(guide.NextPush());
                yield return null;
            }
        }
        finally
        {
            joystick.Hold(null);
        }
    }

    static Vector3 FindGoal(ScriptLine line)
    {
        if (line.Count == 2 && line.IsNumber(1, out float x) && line.IsNumber(2, out float z))
            return NearestFloor(new Vector3(x, 0, z), PlaceTolerance, $"{x} {z}");

        string name = line.Rest;
        SceneObject thing = Scenes.FindObject(name) ?? throw new ScriptError($"There is no \"{name}\".");
        return NearestFloor(thing.GetInChildren<BoxVolume>() is { } area ? area.Object.ToWorld(area.Center) : thing.Position, ThingReach, name);
    }

    static Vector3 NearestFloor(Vector3 place, float within, string name) =>
        Navigation.FindNearest(place with { Y = 0 }, within, out Vector3 floor) ? floor : throw new ScriptError($"Nobody can stand at {name}.");
}
